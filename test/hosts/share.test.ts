import { afterEach, expect, test, vi } from "vitest";
import { ItemType_Kelm as Item } from "../../src/data/Enums_Kelm";
import { Visit } from "../menu/visit";
import { leaveHosts } from "./leaveHosts";
import { weChat } from "./standIns/weChat";

let visit: Visit;
afterEach(() => {
  leaveHosts();
  visit.close();
});

const coins = (): number => visit.player.item_getCountById(Item.c_coin);

/** Opens the dialog, presses a button if it is there, and puts away what that brings. */
async function press(button: string): Promise<void> {
  await visit.tap("right_top/btn_share");
  await visit.game.seconds(0.5);
  if (visit.has(`dia_wxShare/${button}`)) await visit.tap(`dia_wxShare/${button}`);
  await visit.game.seconds(1);
  await visit.game.tap(0, 600);
  await visit.game.seconds(0.5);
}

test("a share on WeChat pays once a day, whatever the clock does, also where the game stays open over midnight", async () => {
  vi.stubGlobal("wx", weChat({ manners: {}, say() {} }));
  visit = await Visit.begin(undefined, { now: "2026-03-10T23:50:00" });
  await visit.game.seconds(1);
  const gains: number[] = [];
  const days = ["03-10T23:55", "03-11T00:05", "03-11T12:00"];
  const setBack = ["03-10T12:00", "02-10T12:00", "03-11T13:00", "03-12T12:00"];
  for (const time of [...days, ...setBack]) {
    visit.game.clock.set(`2026-${time}:00`);
    const before = coins();
    for (const button of ["btn_share", "btn_reward"]) await press(button);
    gains.push(coins() - before);
  }
  expect(gains).toEqual([1000, 1000, 0, 0, 0, 0, 1000]);
});
