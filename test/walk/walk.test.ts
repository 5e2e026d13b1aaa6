import { afterEach, expect, test, vi } from "vitest";
import { random } from "#engine/time/clock";
import { ItemType_Kelm as Item } from "../../src/data/Enums_Kelm";
import type { PlayerData_Kelm } from "../../src/data/PlayerData_Kelm";
import { Visit } from "../menu/visit";
import { Walk } from "./Walk";

let visit: Visit;
afterEach(() => {
  visit.close();
  vi.unstubAllEnvs();
});

/** Somebody on his way, with more or less in his purse. */
function begin(player: PlayerData_Kelm, seed: number): void {
  const chance = random(seed);
  const fill = (item: number, most: number): void => {
    player.item_addCountById(item, Math.floor(most * chance() ** 2) - player.item_getCountById(item));
  };
  fill(Item.c_energy, 50);
  fill(Item.c_boxKey, 400);
  fill(Item.c_coin, 30_000);
  for (let id = 201; id < 226; id++) fill(Item.RandomGongFaFragment + id, 60);
  player.highestChapterId_normal = Math.floor(4 * chance());
  player.chapterProgress_normal = [2, 2, 3, 1].slice(0, player.highestChapterId_normal + 1);
  player.isUnlockGongFa = player.highestChapterId_normal > 1;
  if (chance() < 0.5) return;
  player.gongfa_idArr = [];
  player.gongfa_lvArr = [];
}

/** WALKS=1-300 takes that many ways. */
const [from = 1, to = from] = (process.env.WALKS ?? "1-3").split("-").map(Number);

test.each(Array.from({ length: to - from + 1 }, (_, i) => from + i))("walk %i", async (seed) => {
  vi.stubEnv("DEV", false);
  vi.spyOn(console, "time").mockImplementation(() => {});
  vi.spyOn(console, "timeEnd").mockImplementation(() => {});
  const errors = vi.spyOn(console, "error").mockImplementation(() => {});
  visit = await (seed % 4 === 0 ? Visit.first() : Visit.begin((player) => begin(player, seed)));
  const walk = new Walk(visit, seed);
  await walk.go(Number(process.env.STEPS ?? 300));
  const faults = errors.mock.calls
    .map((call) => call.map(String).join(" "))
    .filter((text) => !/失败|offline/.test(text));
  expect(faults).toEqual([]);
});
