import { afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { assets, Button, CLICK, director, type Node, ScrollView, scene } from "#engine";
import { Headless } from "#engine/headless";
import { GameScene } from "../../bundles/Kelm_3_common/parts/GameScene";
import { registerBundles } from "../../src/bundles";
import { Config_Asset_Kelm as Asset } from "../../src/data/Config_Asset_Kelm";
import { ItemType_Kelm as Item } from "../../src/data/Enums_Kelm";
import { DelegateManager_Kelm as Hub } from "../../src/framework/messages/DelegateManager_Kelm";
import { registerPlatform } from "../../src/framework/platform/platform";
import { android } from "../../src/hosts/android/android";
import { Platforms_Android } from "../../src/hosts/android/Platforms_Android";
import { openPage, useStorage } from "../record/page";

let game: Headless;
let root: Node;

beforeAll(async () => {
  vi.spyOn(console, "log").mockImplementation(() => {});
  registerBundles();
  await Promise.all([Asset.BN_Common, Asset.BN_Main].map((name) => assets.loadBundle(name)));
});
beforeEach(async () => {
  game = new Headless();
  await director.launch(
    scene(
      <GameScene name="root">
        {[-200, 200].map((x) => (
          <node name={x < 0 ? "left" : "right"} x={x} y={x} width={100} height={100}>
            <Button />
            <node name="price" x={50} y={50} width={60} height={40} />
          </node>
        ))}
      </GameScene>,
    ),
  );
  root = director.scene?.find("root") as Node;
});
afterEach(() => game.close());

const find = (path: string): Node | null => root.find(path);
async function show(key: string, ...words: unknown[]): Promise<void> {
  Hub.onShowDia.executeDelegates(key, ...words);
  await game.seconds(0.5);
}

test("the guide lets only the button be tapped at which it points, with its price, one after the other", async () => {
  const tapped: string[] = [];
  const targets = ["left", "right"].map((name) => find(name) as Node);
  for (const target of targets) target.on(CLICK, () => tapped.push(target.name));
  await show(Asset.APK_UIDia_Guide, targets, () => tapped.push("end"));
  await game.tap(200, 200);
  await game.tap(0, 0);
  expect(tapped).toEqual([]);
  await game.tap(-160, -170);
  await game.tap(-200, -200);
  expect(tapped).toEqual(["left"]);
  await game.tap(270, 260);
  await game.step();
  expect([tapped, find("DiaNode/dia_guide")]).toEqual([["left", "right", "end"], null]);
});

test("what an item is stands on its other side, follows the next tap, and goes with the same one", async () => {
  const row = { id: 10000, name: "铜钱", desc: "", quality: 3 };
  for (const name of ["left", "right"]) {
    const item = find(name) as Node;
    item.on(CLICK, () => Hub.onShowDia.executeDelegates(Asset.APK_UIDia_ItemDetailInfo, item, row));
  }
  const panel = (): Node | null => find("DiaNode/dia_itemDetailInfo/equipmentDetail");
  const tap = async (x: number): Promise<void> => {
    await game.tap(x, x);
    await game.seconds(0.7);
  };
  await tap(-200);
  expect(panel()?.x).toBeGreaterThan(0);
  await tap(200);
  expect(panel()?.x).toBeLessThan(0);
  await tap(200);
  expect(panel()?.isActive).toBe(false);
  await tap(200);
  expect(panel()?.isActive).toBe(true);
  await tap(-340);
  expect(panel()).toBeNull();
  await tap(-200);
  expect(panel()?.isActive).toBe(true);
});

test("a message is as high as its words, up to a limit from which on it scrolls", async () => {
  const text = (): Node => find("DiaNode/dia_message/actNode/content/sc") as Node;
  await show(Asset.APK_UIDia_Message, "一句话");
  const short = text().height;
  await show(Asset.APK_UIDia_Message, "很多话\n".repeat(40));
  const scroll = text().getComponent(ScrollView);
  expect(short).toBeLessThan(60);
  expect(text().height).toBeLessThan(600);
  expect(scroll?.shareY).toBe(1);
  expect(scroll?.content.height).toBeGreaterThan(text().height);
});

test("coins come once for a video that was watched to its end", async () => {
  useStorage();
  const { playerData } = await openPage();
  const before = playerData.item_getCountById(Item.c_coin);
  registerPlatform(android);
  const host = Platforms_Android.getInstance();
  host.isOnAndroid = true;
  const video = (): void => {
    find("DiaNode/dia_getCoin/actNode/board/btn_video")?.emit(CLICK);
  };
  await show(Asset.APK_UIDia_GetCoin);
  video();
  host.onVideoClose();
  await game.seconds(0.5);
  expect([playerData.item_getCountById(Item.c_coin), globalThis.isCanCtrl]).toEqual([before, true]);

  video();
  video();
  host.onVideoComplete();
  host.onVideoComplete();
  registerPlatform({});
  await game.seconds(0.5);
  expect([playerData.item_getCountById(Item.c_coin), find("DiaNode/dia_getCoin")]).toEqual([before + 6000, null]);
});
