import { Label, Node, Picture, type Ref, ref, Sprite, Text } from "#engine";
import { PackBar as Bar } from "../../../src/trial/packView/PackBar";
import { RoundButton } from "../../Kelm_3_common/parts/RoundButton";

/** A layer has no more. */
const WAVES = 5;

interface Props {
  /** Of lanterns. */
  row: Ref<Node>;
  coinNode: Ref<Node>;
  y: number;
}

/** Layer and wave, a lantern for each wave, and the coins of the run. */
export function PackBar({ row, coinNode, y }: Props) {
  const lbl_layer = ref(Label);
  const lbl_wave = ref(Label);
  const lanterns = Array.from({ length: WAVES }, () => ref(Sprite));
  const lbl_shopCoin = ref(Label);
  const exit = ref(Node);
  const purse = ref(Node);
  return (
    <node name="packBar" y={y}>
      <Bar {...{ lbl_layer, lbl_wave, lanterns, lbl_shopCoin, exit, purse, coinNode }} />
      <RoundButton name="exit" ref={exit} frame="ui/pause" x={-310} />
      <Text ref={lbl_layer} y={24} font="brush" fontSize={46} color={0xfff6df} outline={5} />
      <Text ref={lbl_wave} y={-22} fontSize={28} color={0xffe7a8} outline={5} />
      <node name="lanterns" ref={row}>
        {lanterns.map((lantern) => (
          <Picture ref={lantern} y={-80} scale={0.86} />
        ))}
      </node>
      <node name="shopCoin" x={262}>
        <Picture frame="ui/plate" type="sliced" width={156} height={56} />
        <node name="purse" ref={purse} x={-66}>
          <Picture frame="bp/coin" scale={0.66} />
        </node>
        <Text ref={lbl_shopCoin} x={16} fontSize={36} color={0xfff4da} />
      </node>
    </node>
  );
}
