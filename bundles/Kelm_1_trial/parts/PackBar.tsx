import { Label, Node, Picture, ref, Sprite, Text } from "#engine";
import { PackBar as Bar } from "../../../src/trial/packView/PackBar";
import { RoundButton } from "../../Kelm_3_common/parts/RoundButton";

/** A layer has no more. */
const WAVES = 5;

/** Layer and wave, a lantern for each wave, and the coins of the run. */
export function PackBar({ y }: { y: number }) {
  const lbl_layer = ref(Label);
  const lbl_wave = ref(Label);
  const lanterns = Array.from({ length: WAVES }, () => ref(Sprite));
  const lbl_shopCoin = ref(Label);
  const exit = ref(Node);
  return (
    <node name="packBar" y={y}>
      <Bar {...{ lbl_layer, lbl_wave, lanterns, lbl_shopCoin, exit }} />
      <RoundButton name="exit" ref={exit} frame="ui/pause" x={-310} />
      <Text ref={lbl_layer} y={24} font="brush" fontSize={46} color={0xfff6df} outline={5} />
      <Text ref={lbl_wave} y={-22} fontSize={28} color={0xffe7a8} outline={5} />
      {lanterns.map((lantern) => (
        <Picture ref={lantern} y={-80} scale={0.86} />
      ))}
      <node name="shopCoin" x={262}>
        <Picture frame="ui/plate" type="sliced" width={156} height={56} />
        <Picture frame="bp/coin" x={-66} scale={0.66} />
        <Text ref={lbl_shopCoin} x={16} fontSize={36} color={0xfff4da} />
      </node>
    </node>
  );
}
