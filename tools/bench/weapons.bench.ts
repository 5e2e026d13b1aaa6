import { EnemyManager_Kelm } from "../../src/battle/enemies/EnemyManager_Kelm";
import { GamingData_Kelm } from "../../src/data/GamingData_Kelm";
import { WeaponType_Kelm as Weapon } from "../../src/data/skills/skillIds";
import type { Benchmark } from "./benchmark";
import { surroundHero } from "./surroundHero";

/** Those with the most bullets in the air. */
const weapons = [Weapon.Super_RotatingKnife, Weapon.Super_SummonSword, Weapon.Super_FKnife, Weapon.Super_FlowersUAV];

export default {
  name: "The same with four super weapons at work",
  limit: 1.6,
  async prepare() {
    const game = await surroundHero();
    for (const id of weapons) GamingData_Kelm.onSelectSkill(id);
    await game.step(60);
    return {
      frame: () => game.stepNow(),
      about: () =>
        `${EnemyManager_Kelm.ins.getEnemyCount()} enemies, ${GamingData_Kelm.GameObjNode.children.length} things`,
      close: () => game.close(),
    };
  },
} satisfies Benchmark;
