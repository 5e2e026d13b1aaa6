import { afterEach, expect, test, vi } from "vitest";
import { view } from "#engine";
import { ItemType_Kelm as Item } from "../../src/data/Enums_Kelm";
import { RewardState } from "../../src/hosts/features";
import { KSSDKMag_Kelm } from "../../src/hosts/kuaishou/KSSDKMag_Kelm";
import { vexo_ks } from "../../src/hosts/kuaishou/VEXO_SDK_KS";
import { hostSettings } from "../../src/hosts/settings";

// the loading scene is made for one host
hostSettings.kuaishou.isHost = true;
const { Visit } = await import("../menu/visit");

let visit: Awaited<ReturnType<typeof Visit.begin>>;
afterEach(() => visit.close());

const isSeen = (name: string): boolean => visit.has(name) && Math.abs(visit.find(name).worldX) < view.width / 2;

test("the menu has Kuaishou's two buttons alone, and each of them rewards once", async () => {
  visit = await Visit.begin();
  const buttons = ["btn_tt", "btn_share", "btn_sidebar", "btn_shortcut", "btn_favorite"];
  const seen = async (): Promise<string[]> => {
    await visit.game.seconds(1);
    return buttons.filter(isSeen);
  };
  expect(await seen()).toEqual(["btn_shortcut", "btn_favorite"]);
  const before = visit.player.item_getCountById(Item.c_boxKey);
  for (const path of ["btn_favorite", "dia_ttFavorite/btn_favorite", "dia_ttFavorite/btn_reward"]) {
    await visit.tap(path);
    await visit.game.seconds(1);
  }
  expect(visit.player.item_getCountById(Item.c_boxKey) - before).toBe(50);
  await visit.reload();
  expect(await seen()).toEqual(["btn_shortcut"]);
});

test("whoever comes by his shortcut can take its reward without making another", async () => {
  const launches: ((event: object) => void)[] = [];
  vi.stubGlobal("ks", { onShow: (listener: (event: object) => void) => void launches.push(listener) });
  vexo_ks.onInit();
  for (const launch of launches) launch({ isFromShortcut: true });
  vi.unstubAllGlobals();
  Object.assign(vexo_ks, { ks: null });
  visit = await Visit.begin();
  expect(KSSDKMag_Kelm.ins?.data.shortcutState).toBe(RewardState.Waiting);
});
