import { Picture } from "#engine";
import type { RedPointDesc_Kelm as Dot } from "../../../src/data/Enums_Kelm";
import { RedPointNode_Kelm } from "../../../src/menu/dots/RedPointNode_Kelm";

/** Seen on a button while something waits there for the player. */
export const RedDot = ({ of, ...place }: { of: Dot; x: number; y: number }) => (
  <node name="redPoint" {...place}>
    <RedPointNode_Kelm eventId={of} />
    <Picture frame="ui/dot" />
  </node>
);
