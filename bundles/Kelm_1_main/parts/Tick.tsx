import { Node, Picture, ref } from "#engine";
import { BtnIcon_Quests_Kelm } from "../../../src/rewards/quests/BtnIcon_Quests_Kelm";

/** In the box that is still empty on the notice. */
export function Tick() {
  const aniNode = ref(Node);
  return (
    <node name="tick" x={-12} y={2}>
      <BtnIcon_Quests_Kelm aniNode={aniNode} />
      <node ref={aniNode}>
        <Picture frame="ui/check" scale={0.45} />
      </node>
    </node>
  );
}
