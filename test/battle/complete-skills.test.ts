import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { Node } from "#engine";
import type { BaseEnemySkill_Kelm as Skill } from "../../src/battle/enemies/BaseEnemySkill_Kelm";
import { EnemyBullet } from "../../src/battle/enemies/bullets/EnemyBullet";
import { Config_Asset_Kelm as Asset } from "../../src/data/Config_Asset_Kelm";
import { Config_Kelm as Config, EnemySkillConfigMap } from "../../src/data/Config_Kelm";
import type { EnemySkillId } from "../../src/data/enemies/EnemySkillConfigMap";
import { NodePoolManager } from "../../src/framework/pools/NodePoolManager";
import { Duel } from "./attacks-duel";

/** Nearly everybody can reach the hero from there, and has struck by then. */
const FAR = 300;
const SECONDS = 6;

let duel: Duel;
beforeEach(async () => {
  duel = await Duel.start();
});
afterEach(() => duel.battle.close());

/** Everything that an enemy can do, each done by somebody of his own. */
async function gather(): Promise<Skill[]> {
  const skills = new Map<number, Skill>();
  for (const prefabId of [...Asset.APKMap_EnemyPrefabData.keys()].filter((id) => id > 10000)) {
    const { skillArr } = await duel.bring([], FAR, { prefabId, hpRatio: 50, moveSpeed: 0 });
    for (const { weaponData } of skillArr as Skill[]) {
      if (skills.has(weaponData.id)) continue;
      const boss = await duel.meet(prefabId, weaponData.id, FAR);
      skills.set(weaponData.id, boss.skillArr[0] as Skill);
    }
  }
  for (const id of EnemySkillConfigMap.keys() as Iterable<EnemySkillId>) {
    if (skills.has(id)) continue;
    const { skillArr } = await duel.bring([id], FAR, { moveSpeed: 0 });
    skills.set(id, skillArr[0] as Skill);
  }
  return [...skills.values()];
}

test("what an enemy sends is a bullet that his skill can start", async () => {
  const pools = NodePoolManager.getInstance();
  const skills = await gather();
  const sent = new Map<Node, string>();
  for (const skill of skills) {
    const { id, bulletId } = skill.weaponData;
    const { onUpdate } = skill;
    skill.onUpdate = (...now) => {
      const { getNodeNotNull } = pools;
      const taking = vi.spyOn(pools, "getNodeNotNull").mockImplementation((key) => {
        const node = getNodeNotNull.call(pools, key);
        if (node && key === Asset.APKMap_Obj_EnemyBullet.get(bulletId))
          sent.set(node, `${id} cannot start ${bulletId}`);
        return node;
      });
      onUpdate.apply(skill, now);
      taking.mockRestore();
    };
  }
  await duel.seconds(SECONDS);
  expect(sent.size).toBeGreaterThan(100);

  for (const skill of skills) skill.onRecovery();
  for (const node of sent.keys()) node.emit(Config.e_OnExitBattleRoundRecoveryGameObjNode);
  // what was never started does not find back to its pool
  const isLost = (node: Node): boolean =>
    !node.isValid || (node.parent !== null && node.getComponent(EnemyBullet) !== null);
  expect([...new Set([...sent].filter(([node]) => isLost(node)).map(([, complaint]) => complaint))]).toEqual([]);
});
