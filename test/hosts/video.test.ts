import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Node } from "#engine";
import { Headless } from "#engine/headless";
import { platform } from "../../src/framework/platform/platform";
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
  platform.begin();
  return Platforms_Android.getInstance();
}

beforeEach(() => {
  game = new Headless();
  calls.length = ends.length = 0;
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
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

test("who touches the game though the app says nothing gets it back, but a video may last as long as he likes", async () => {
  const android = runIn({ adMode: 3 });
  ask("chest");
  await game.step(300, 1);
  expect(ends).toEqual([]);
  await game.tap(0, 0);
  await game.step(5, 1);
  expect(ends).toEqual(["chest failed"]);
  android.onVideoComplete();
  ask("chest");
  // what he touches while it is still to come tells nothing
  await game.tap(0, 0);
  await game.step(300, 1);
  android.onVideoComplete();
  await game.tap(0, 0);
  await game.step(5, 1);
  expect(ends).toEqual(["chest failed", "chest watched"]);
});

test("an app that breaks down costs nothing but the video", () => {
  const failure = new Error("no such class");
  const warnings = vi.spyOn(console, "warn").mockReturnValue();
  runIn({ adMode: 3 });
  vi.stubGlobal("nativeBridge", {
    callStatic: () => {
      throw failure;
    },
  });
  platform.enterMenu();
  ask("chest");
  expect([ends, warnings.mock.calls.length]).toEqual([["chest failed"], 2]);
});
