import { afterEach, expect, test } from "vitest";
import { Config_Asset_Kelm as Asset } from "../../src/data/Config_Asset_Kelm";
import { ItemType_Kelm as Item } from "../../src/data/Enums_Kelm";
import { Visit } from "./visit";

let visit: Visit;
afterEach(() => visit.close());

/** Reads all cards of a visit; says what stood on them. */
async function read(): Promise<string[]> {
  const names: string[] = [];
  while (visit.has(Asset.APK_UIDia_UnlockNewModule)) {
    await visit.game.seconds(0.4);
    names.push(visit.textOf("dia_unlockNewModule/name"));
    await visit.game.tap(0, 0);
    await visit.game.seconds(0.4);
  }
  return names;
}

test("what a long way has opened is told in its order, visit by visit, and only once", async () => {
  visit = await Visit.begin((player) => {
    Object.assign(player, { isUnlockGongFa: false, isUnlockExplore: false });
    player.highestChapterId_normal = 3;
    player.chapterProgress_normal = [2, 2, 3, 0];
  });
  const told: string[][] = [];
  for (let i = 0; i < 4; i++) {
    await visit.game.step(5);
    told.push(await read());
    await visit.reload();
  }
  expect(told).toEqual([["修行"], ["市坊", "功法"], ["锻造"], []]);
  const { isUnlockShiFang, isUnlockGongFa, isUnlockXiuShen } = visit.player;
  expect([isUnlockShiFang, isUnlockGongFa, isUnlockXiuShen]).toEqual([true, true, true]);
  expect(visit.player.item_getCountById(Item.c_lingqi)).toBe(1000);
});
