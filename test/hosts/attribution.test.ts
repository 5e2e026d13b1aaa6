import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Headless } from "#engine/headless";
import { DyHttpUpBehavior } from "../../src/hosts/douyin/DyHttpUpBehavior";
import { VEXO_SDK_TT } from "../../src/hosts/douyin/VEXO_SDK_TT";
import { KsHttpUpBehavior } from "../../src/hosts/kuaishou/KsHttpUpBehavior";
import { VEXO_SDK_KS } from "../../src/hosts/kuaishou/VEXO_SDK_KS";
import type { MiniGameApi } from "../../src/hosts/MiniGameApi";
import { operatorSettings } from "../../src/hosts/settings";
import { type SmallStorage, useStorage } from "../record/page";
import { douyin } from "./standIns/douyin";
import { kuaishou } from "./standIns/kuaishou";

const CAMPAIGN = { callback: "a callback", clickid: "7" };
const LONG = { callback: "a long callback", campaign_id: "3" };

let game: Headless;
let storage: SmallStorage;
let words: string;
/** What the server hears, and what it answers: nothing if there is no code. */
const asked: string[] = [];
const bodies: Record<string, unknown>[] = [];
let code: number | undefined;
let delay: number;

beforeEach(() => {
  game = new Headless();
  storage = useStorage();
  words = "";
  code = 1;
  delay = 0;
  operatorSettings.attributionServer = "https://server";
  for (const method of ["log", "warn", "error"] as const) {
    vi.spyOn(console, method).mockImplementation((...said) => {
      words += JSON.stringify(said);
    });
  }
});
afterEach(() => {
  operatorSettings.attributionServer = "";
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
  game.close();
});

const request: MiniGameApi["request"] = ({ url, data, success }) => {
  asked.push(url.replace("https://server/api/", ""));
  bodies.push(data as Record<string, unknown>);
  if (code) setTimeout(success, delay, { data: { code, open_id: "somebody" } });
};

/** Starts the game anew, and waits until all is said. */
async function start(host: "ks" | "tt", query: Record<string, string> = {}): Promise<string[]> {
  const stage = { manners: {}, say() {} };
  asked.length = bodies.length = 0;
  for (const reporter of [KsHttpUpBehavior, DyHttpUpBehavior]) Reflect.set(reporter, "mInstance", null);
  KsHttpUpBehavior.ks_is_exist = 0;
  vi.stubGlobal("isTTBuyUser", true);
  vi.stubGlobal("ks", { ...kuaishou(stage, { query }), request });
  vi.stubGlobal("tt", { ...douyin(stage, { query }), request });
  (host === "ks" ? new VEXO_SDK_KS() : new VEXO_SDK_TT()).onInit();
  await game.step(40, 0.5);
  return [...asked];
}

test("Kuaishou: a player whom no campaign has brought is told of once", async () => {
  expect(await start("ks")).toEqual(["ks/index", "ks/buryUserActive"]);
  expect(bodies[1]).toMatchObject({ callback: null, campaign_id: null });
  expect(await start("ks")).toEqual([]);
});

test("Kuaishou: whom a campaign has brought is told of until the server has heard it", async () => {
  code = 2;
  expect(await start("ks", LONG)).toEqual(["ks/index", "ks/gameAddictionActive"]);
  expect(await start("ks")).toEqual(["ks/gameAddictionActive"]);
  code = 1;
  expect(await start("ks")).toEqual(["ks/gameAddictionActive"]);
  expect(await start("ks")).toEqual([]);
});

test("Kuaishou: a campaign that brings back an old player is told by his own name", async () => {
  await start("ks", CAMPAIGN);
  expect(await start("ks", LONG)).toEqual(["ks/buyUserActive"]);
  expect(bodies[0]).toMatchObject({ open_id: "somebody", callback: LONG.callback, campaign_id: "3" });
  expect(await start("ks", LONG)).toEqual([]);
});

test("a server that is slow or silent keeps nobody waiting, and is asked again", async () => {
  delay = 5000;
  expect(await start("ks", LONG)).toEqual(["ks/index", "ks/gameAddictionActive", "ks/buryUserActive"]);
  storage.clear();
  code = undefined;
  expect(await start("ks", LONG)).toEqual(["ks/index", "ks/gameAddictionActive"]);
  expect(await start("ks")).toEqual(["ks/index", "ks/gameAddictionActive"]);
});

test("Douyin: only whom a campaign has brought is told of, once", async () => {
  expect(await start("tt")).toEqual([]);
  expect(await start("tt", CAMPAIGN)).toEqual(["dy/userActive"]);
  expect(bodies[0]).toMatchObject({ click_id: "7", is_login: 1, project_id: null });
  expect(await start("tt")).toEqual([]);
});

test.each(["ks", "tt"] as const)("the code of a login on %s goes to the server, and nowhere else", async (host) => {
  await start(host, { ...LONG, ...CAMPAIGN });
  expect(JSON.stringify(bodies)).toContain("secret code");
  expect(JSON.stringify([...storage.entries]) + words).not.toContain("secret code");
});

test.each([
  ["WeChat", "wx", true, false],
  ["Douyin", "tt", false, false],
  ["Douyin, if that is wanted", "tt", true, true],
  ["Kuaishou", "ks", false, true],
])("the privacy policy names the server only where it is told of players: %s", async (_, host, isTTBuyUser, isTold) => {
  vi.stubGlobal(host, {});
  vi.resetModules();
  const { operatorSettings } = await import("../../src/hosts/settings");
  Object.assign(operatorSettings, { attributionServer: "https://server", isTTBuyUser });
  const { privacyPolicy } = await import("../../src/loading/privacyPolicy");
  expect(privacyPolicy.includes("服务器")).toBe(isTold);
});
