import { afterEach, expect, test } from "vitest";
import { ItemType_Kelm as Item } from "../../src/data/Enums_Kelm";
import { WXSDKMag_Kelm } from "../../src/hosts/weChat/WXSDKMag_Kelm";
import { Visit } from "../menu/visit";

let visit: Visit;
afterEach(() => visit.close());

const coins = (): number => visit.player.item_getCountById(Item.c_coin);

/** Opens the dialog, presses a button if it is there, and puts away what that brings. */
async function press(button: string): Promise<void> {
  WXSDKMag_Kelm.ins?.onClickBtn_share();
  await visit.game.seconds(0.5);
  if (visit.has(`dia_wxShare/${button}`)) await visit.tap(`dia_wxShare/${button}`);
  await visit.game.seconds(1);
  await visit.game.tap(0, 600);
  await visit.game.seconds(0.5);
}

test("a share on WeChat pays once a day, also where the game stays open over midnight", async () => {
  visit = await Visit.begin(undefined, { now: "2026-03-10T23:50:00" });
  const gains: number[] = [];
  for (const time of ["2026-03-10T23:55:00", "2026-03-11T00:05:00", "2026-03-11T12:00:00"]) {
    visit.game.clock.set(time);
    const before = coins();
    for (const button of ["btn_share", "btn_reward"]) await press(button);
    gains.push(coins() - before);
  }
  expect(gains).toEqual([1000, 1000, 0]);
});
