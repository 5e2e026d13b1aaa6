import { BoneFollower, BoxCollider, prefab, ref } from "#engine";
import { Boss4_WanYanHongLie_Kelm } from "../../../../../../src/battle/bosses/masters/Boss4_WanYanHongLie_Kelm";
import { WeaponEdge } from "../../../../../../src/battle/bosses/WeaponEdge";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";
import { Boss } from "../../../../parts/Enemy";

/** One of the two blades that he throws. */
function Moon({ bone }: { bone: string }) {
  const collider = ref(BoxCollider);
  return (
    <node name={bone} group={Config.STR_NodeGroup_EnemyBullet}>
      <BoneFollower bone={bone} />
      <BoxCollider ref={collider} width={200} height={200} enabled={false} />
      <WeaponEdge collider={collider} />
    </node>
  );
}

export default prefab(
  <Boss
    kind={Boss4_WanYanHongLie_Kelm}
    name="boss/boss_309"
    radius={150}
    middle={260}
    height={570}
    edges={["moonA", "moonB"].map((bone) => <Moon bone={bone} />)}
  />,
);
