import { Label, Layout, Node, type NodeProps, Picture, type Ref, ref, Text } from "#engine";
import { BeginnerGiftDay } from "../../../src/rewards/beginnerGift/BeginnerGiftDay";
import { FilmButton } from "../../Kelm_3_common/parts/FilmButton";
import { PushButton } from "../../Kelm_3_common/parts/PushButton";

const [WIDTH, HEIGHT] = [600, 126];
const BUTTON = { x: 200, y: -2, width: 170, height: 92, text: "领取" };

export function Day({ ref: day, ...place }: Omit<NodeProps, "ref"> & { ref: Ref<BeginnerGiftDay> }) {
  const lbl_day = ref(Label);
  const rewards = ref(Node);
  const buttons = [ref(Node), ref(Node)] as const;
  const got = ref(Node);
  const light = ref(Node);
  const shade = ref(Node);
  return (
    <node {...place}>
      <BeginnerGiftDay ref={day} {...{ lbl_day, rewards, buttons, got, light, shade }} />
      <Picture frame="ui/field_light" type="sliced" width={WIDTH} height={HEIGHT} />
      <node name="light" ref={light}>
        <Picture frame="ui/line_notch" type="sliced" width={WIDTH + 12} height={HEIGHT + 12} color={0xffb52e} />
      </node>
      <Text ref={lbl_day} x={-222} font="brush" fontSize={40} color={0x4a2f22} />
      <node name="rewards" ref={rewards} x={-28} height={118}>
        <Layout spacingX={8} />
      </node>
      <PushButton name="btn_get" ref={buttons[0]} {...BUTTON} fontSize={46} />
      <FilmButton name="btn_video" ref={buttons[1]} {...BUTTON} fontSize={36} skin="gold" />
      <node name="got" ref={got} x={200}>
        <Picture frame="ui/check" scale={1.7} />
      </node>
      <node name="shade" ref={shade}>
        <Picture frame="ui/field_light" type="sliced" width={WIDTH} height={HEIGHT} opacity={150} />
      </node>
    </node>
  );
}
