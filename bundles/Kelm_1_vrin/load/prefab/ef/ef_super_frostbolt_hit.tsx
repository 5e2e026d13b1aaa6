import { prefab, ref, Skeleton } from "#engine";
import { EffectNode_Kelm } from "../../../../../src/battle/effects/EffectNode_Kelm";

const figure = ref(Skeleton);

export default prefab(
  <node>
    <EffectNode_Kelm spine={figure} duration={0.4} />
    <Skeleton ref={figure} figure="load/prefab/ef/ef_super_frostbolt_hit" defaultClip="animation" />
  </node>,
);
