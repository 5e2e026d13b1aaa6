import { Node, Picture, prefab, ref } from "#engine";
import { NuclearBombNode_Kelm } from "../../../../../src/battle/effects/NuclearBombNode_Kelm";

const sun = ref(Node);
const dusk = ref(Node);
const blasts = ref(Node);

/** Measured in pixels of the screen, of which the arena shows 2,800 units on 1,280. */
export default prefab(
  <node scale={2800 / 1280}>
    <NuclearBombNode_Kelm g={sun} z={dusk} zArrNode={blasts} />
    <node name="z" ref={dusk}>
      <Picture frame="load/prefab/ef/dusk" scale={0.46} />
    </node>
    <node name="g" ref={sun}>
      <Picture frame="load/prefab/ef/sun" scale={0.2} />
    </node>
    <node name="zArrNode" ref={blasts} />
  </node>,
);
