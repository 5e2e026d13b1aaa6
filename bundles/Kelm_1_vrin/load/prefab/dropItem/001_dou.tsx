import { prefab, ref, Sprite } from "#engine";
import { ExpstoneShowNode_Kelm } from "../../../../../src/battle/arena/drops/ExpstoneShowNode_Kelm";

const sprite = ref(Sprite);
const gems = [1, 2, 3].map((size) => `load/prefab/dropItem/gem_${size}`);

export default prefab(
  <node>
    <ExpstoneShowNode_Kelm sprite={sprite} sfArr={gems} />
    <Sprite ref={sprite} frame={gems[0]} />
  </node>,
);
