import { Button, Label, Node, Picture, type Ref, ref, Sprite, Text } from "#engine";
import { Ani_ScaleForever } from "../../../src/framework/widgets/Ani_ScaleForever";
import { Isle as Land } from "../../../src/journey/Isle";

/** How far each isle rises over its shore: narrower there, it leaves room for the name of the one behind. */
const PEAKS = [70, 55, 115, 55, 80];

interface Props {
  ref: Ref<Land>;
  index: number;
  title: string;
  x: number;
  y: number;
}

/** One of the five isles of the map: its name, its gourd, and what keeps it closed. */
export function Isle({ ref: isle, index, title, ...place }: Props) {
  const land = ref(Sprite);
  const shore = ref(Node);
  const peak = ref(Node);
  const sign = ref(Sprite);
  const lbl_name = ref(Label);
  const di = ref(Node);
  const lable = ref(Node);
  const lbl_lock = ref(Label);
  const btn_hasReward = ref(Node);
  const gourd = ref(Node);
  const emptied = ref(Node);
  const isBeyond = index === 4;
  return (
    <node name={`area_${index}`} {...place}>
      <Land
        ref={isle}
        {...{ index, land, shore, peak, sign, lbl_name, di, lable, lbl_lock, btn_hasReward, gourd, emptied }}
      />
      <node name="di" ref={di}>
        <Picture frame="ui/glow" y={30} width={620} height={520} color={0xffe27a} />
        <Picture frame={`journey/di_${index}`} anchorY={0.375} />
      </node>
      <Picture ref={land} frame={`journey/isle_${index}`} anchorY={0.375} />
      <node name="shore" ref={shore} y={5} width={330} height={190}>
        <Button />
      </node>
      <node name="peak" ref={peak} y={100} anchorY={0} width={200} height={PEAKS[index]}>
        <Button />
      </node>
      <Picture frame="journey/bank_0" x={-112} y={-86} scale={0.36} />
      <Picture frame="journey/bank_1" x={108} y={-92} scale={0.42} scaleX={-0.42} />
      <Picture ref={sign} frame="ui/chip_done" type="sliced" y={-66} width={title.length * 34 + 52} height={54}>
        <Text ref={lbl_name} text={title} y={4} font="brush" fontSize={32} color={0xfff6df} />
      </Picture>
      <node name="lable" ref={lable} y={isBeyond ? -114 : -14}>
        {!isBeyond && <Picture frame="ui/lock" y={52} scale={0.86} />}
        <Picture frame="ui/plate" type="sliced" width={isBeyond ? 140 : 240} height={44}>
          <Text ref={lbl_lock} fontSize={24} color={0xfff0c8} />
        </Picture>
      </node>
      <node
        name="btn_hasReward"
        ref={btn_hasReward}
        x={124}
        y={index ? 2 : -16}
        anchorY={0.42}
        width={110}
        height={155}
      >
        <Button />
        <Picture frame="journey/stand" anchorY={0.283} />
        <node name="gourd" ref={gourd}>
          <Picture frame="ui/glow" y={30} width={190} height={190} color={0xffe27a} opacity={190} />
          <node>
            <Ani_ScaleForever />
            <Picture frame="journey/gourd" anchorY={0.283} />
          </node>
          <Picture name="dot" frame="ui/dot" x={30} y={66} />
        </node>
        <node name="emptied" ref={emptied} y={14}>
          <Picture frame="ui/check" />
        </node>
      </node>
    </node>
  );
}
