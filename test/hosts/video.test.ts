import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Node } from "#engine";
import { Headless } from "#engine/headless";
import { VideoManager } from "../../src/framework/platform/VideoManager";
import { Platforms_Android } from "../../src/hosts/android/Platforms_Android";
import { enterHost } from "../../src/hosts/everyHost";

let game: Headless;
const calls: string[] = [];
const ends: string[] = [];

function ask(name: string): void {
  VideoManager.getInstance().showVideo(
    name,
    () => ends.push(`${name} watched`),
    () => ends.push(`${name} failed`),
  );
}

/** The game as it runs in the Android app, or in a browser without one. */
function runIn(bridge?: { adMode: number }): Platforms_Android {
  vi.stubGlobal("nativeBridge", bridge && { ...bridge, callStatic: (_: string, method: string) => calls.push(method) });
  Reflect.set(Platforms_Android, "mInstance", null);
  enterHost(new Node());
  return Platforms_Android.getInstance();
}

beforeEach(() => {
  game = new Headless();
  calls.length = ends.length = 0;
});
afterEach(() => {
  vi.unstubAllGlobals();
  game.close();
});

test.each([[undefined], [{ adMode: 0 }]])("without advertisements a video counts as watched at once", (bridge) => {
  runIn(bridge);
  ask("chest");
  expect([ends, calls]).toEqual([["chest watched"], []]);
});

test.each([
  ["onVideoComplete", "watched"],
  ["onVideoFalse", "failed"],
  ["onVideoClose", "failed"],
  ["onVideoShow", "failed"],
] as const)("after %s a video has %s, whatever the app still reports", (report, end) => {
  const android = runIn({ adMode: 3 });
  ask("chest");
  expect([ends, calls]).toEqual([[], ["onShowBannerAD", "onShowVideoAD"]]);
  android[report]();
  android.onVideoComplete();
  android.onVideoFalse();
  expect(ends).toEqual([`chest ${end}`]);
});

test("a request that another one replaces has failed", () => {
  const android = runIn({ adMode: 3 });
  ask("chest");
  ask("revival");
  android.onVideoComplete();
  expect(ends).toEqual(["chest failed", "revival watched"]);
});

test("an app that forgets a video leaves nobody waiting for good", async () => {
  const android = runIn({ adMode: 3 });
  ask("chest");
  await game.step(130, 1);
  expect(ends).toEqual(["chest failed"]);
  android.onVideoComplete();
  ask("chest");
  android.onVideoComplete();
  await game.step(130, 1);
  expect(ends).toEqual(["chest failed", "chest watched"]);
});
