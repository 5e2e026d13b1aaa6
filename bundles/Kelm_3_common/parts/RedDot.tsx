import { Label, Picture, ref, Sprite, Text } from "#engine";
import type { RedPointDesc_Kelm as Dot, RedPointIndex_Kelm as Index } from "../../../src/data/Enums_Kelm";
import { RedPointNode_Kelm } from "../../../src/menu/dots/RedPointNode_Kelm";

/** Seen on a button while something waits there for the player. */
export function RedDot({ of, ...place }: { of: Dot | Index; x: number; y: number }) {
  const picture = ref(Sprite);
  const lbl_count = ref(Label);
  return (
    <node name="redPoint" {...place}>
      <RedPointNode_Kelm eventId={of} {...{ picture, lbl_count }} />
      <Picture ref={picture} frame="ui/dot" />
      <Text ref={lbl_count} y={1} fontSize={24} color={0xffffff} />
    </node>
  );
}
