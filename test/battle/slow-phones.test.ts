import { afterEach, expect, test, vi } from "vitest";
import { EnemyBullet_RangeAttack2_Circle_Kelm as Cuts } from "../../src/battle/enemies/bullets/EnemyBullet_RangeAttack2_Circle_Kelm";
import { EnemyBullet_RangeAttack2_Obj_Kelm as Cut } from "../../src/battle/enemies/bullets/EnemyBullet_RangeAttack2_Obj_Kelm";
import { EnemyBullet_TrackRange_Kelm as Wind } from "../../src/battle/enemies/bullets/EnemyBullet_TrackRange_Kelm";
import { GamingData_Kelm as Data } from "../../src/data/GamingData_Kelm";
import { Duel } from "./attacks-duel";

let duel: Duel;
afterEach(() => duel.battle.close());

const SECONDS = 12;

/** What happens in some seconds to a hero who stands still, with so many steps a second. */
const events: Readonly<Record<string, (pace: number) => Promise<number>>> = {
  async "touch of an enemy"(pace) {
    await duel.bring([], 20, { moveSpeed: 0 });
    await live(pace);
    return duel.hits.length;
  },
  async "wind that follows"(pace) {
    const [wind, key] = await duel.take(Wind, "bb_trackRange_50001", 0);
    wind.onInit(1, 0.1, SECONDS, key);
    await live(pace);
    return duel.hits.length;
  },
  async "circle of cuts"(pace) {
    const [circle, key] = await duel.take(Cuts, "bb_rangeAttack2_40001", 600);
    const cuts = vi.spyOn(Cut.prototype, "onInit");
    circle.onInit(1, 0.1, key);
    await live(pace);
    return cuts.mock.calls.length;
  },
  async clock(pace) {
    Data.gameTimePauseState = 0;
    const before = Data.timer;
    await live(pace);
    return Data.timer - before;
  },
};

const live = (pace: number): Promise<void> => duel.battle.step(SECONDS * pace, 1 / pace);

test.each(Object.keys(events))("a phone that makes fewer steps has the same battle: %s", async (event) => {
  const counts: number[] = [];
  for (const pace of [60, 30, 20, 16]) {
    if (counts.length > 0) duel.battle.close();
    duel = await Duel.start();
    counts.push((await events[event]?.(pace)) ?? 0);
  }
  const [usual = 0] = counts;
  expect(usual).toBeGreaterThan(10);
  for (const count of counts) expect(Math.abs(count / usual - 1), String(counts)).toBeLessThan(0.07);
});
