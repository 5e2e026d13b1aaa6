import { EnemyManager_Kelm } from "../../src/battle/enemies/EnemyManager_Kelm";
import type { Benchmark } from "./benchmark";
import { surroundHero } from "./surroundHero";

export default {
  name: "A whole frame with 150 enemies and a boss around a hero who walks in circles",
  limit: 1,
  async prepare() {
    const game = await surroundHero();
    return {
      frame: () => game.stepNow(),
      about: () => `${EnemyManager_Kelm.ins.getEnemyCount()} enemies`,
      close: () => game.close(),
    };
  },
} satisfies Benchmark;
