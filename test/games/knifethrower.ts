import { Arena } from "../../src/games/elasticKnife/Arena";
import type { LevelPlan } from "../../src/games/elasticKnife/levels";

/** Which of so many directions all round win a level. The finger takes a second to aim. */
export function tryAll(plan: LevelPlan, count = 360, step = 1 / 60): boolean[] {
  return Array.from({ length: count }, (_, i) => {
    let hasWon = false;
    const arena = new Arena(plan, {
      onEnd: (won) => {
        hasWon = won;
      },
    });
    const angle = (i / count) * 2 * Math.PI;
    arena.aim(Math.cos(angle), Math.sin(angle));
    if (plan.moving) for (let t = 0; t < 1; t += step) arena.update(step);
    arena.throwKnife();
    while (!arena.isGameOver) arena.update(step);
    return hasWon;
  });
}
