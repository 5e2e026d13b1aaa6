import { Label, Node, type NodeProps, Picture, type Ref, ref, Text } from "#engine";
import { Ani_RotateForever } from "../../../src/framework/widgets/Ani_RotateForever";
import { InsightBall } from "../../../src/progression/cultivation/InsightBall";

interface Props extends Omit<NodeProps, "ref"> {
  ref: Ref<InsightBall>;
  rank: number;
  text: string;
}

/** A fire of insight, from a glimmer to a blaze. */
export function Fire({ ref: ball, rank, text, ...place }: Props) {
  const fire = ref(Node);
  const sprite_light = ref(Node);
  const lbl_desc = ref(Node);
  const lbl_result = ref(Label);
  return (
    <node name={`ball_${rank}`} {...place}>
      <InsightBall ref={ball} {...{ fire, sprite_light, lbl_desc, lbl_result }} />
      <node name="sprite_light" ref={sprite_light}>
        <Picture frame="ui/glow" width={270} height={270} color={0xe2b8ff} />
        <Picture frame="ui/rays" width={230} height={230} color={0xf4e0ff} opacity={200}>
          <Ani_RotateForever speed={14} />
        </Picture>
      </node>
      <node ref={fire} scale={0.78}>
        <Picture frame={`forge/ball_${rank}`} />
      </node>
      <node name="lbl_desc" ref={lbl_desc} y={-88}>
        <Text {...{ text }} font="brush" fontSize={42} color={0xfff3d0} outline={6} outlineColor={0x4a2b66} />
      </node>
      <Text name="lbl_result" ref={lbl_result} y={-130} fontSize={28} color={0xffe27a} outline={5} />
    </node>
  );
}
