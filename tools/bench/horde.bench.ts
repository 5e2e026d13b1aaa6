import { EnemyManager_Kelm } from "../../src/battle/enemies/EnemyManager_Kelm";
import { gatherHorde } from "../../src/battle/practice/height";
import { openBattle } from "./battle";
import type { Benchmark } from "./benchmark";

export default {
  name: "A whole frame with 150 enemies and a boss around a hero who walks in circles",
  limit: 1,
  async prepare() {
    const game = await openBattle();
    await gatherHorde((frames) => game.step(frames));
    return {
      frame: () => game.stepNow(),
      about: () => `${EnemyManager_Kelm.ins.getEnemyCount()} enemies`,
      close: () => game.close(),
    };
  },
} satisfies Benchmark;
