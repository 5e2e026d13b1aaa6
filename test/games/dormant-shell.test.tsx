import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { assets, director, Node, prefab, ref, scene } from "#engine";
import { Headless } from "#engine/headless";
import { ExitUI } from "../../src/games/dormantShell/ExitUI";
import { GameConfig } from "../../src/games/dormantShell/GameConfig";
import { GameMag } from "../../src/games/dormantShell/GameMag";
import { GameManager } from "../../src/games/dormantShell/GameManager";
import { GameUI } from "../../src/games/dormantShell/GameUI";
import { LevelConfig_scripts } from "../../src/games/dormantShell/LevelConfig_scripts";
import { LocalDataManager } from "../../src/games/dormantShell/LocalDataManager";
import { ModeBtn } from "../../src/games/dormantShell/ModeBtn";
import { PreStartUI } from "../../src/games/dormantShell/PreStartUI";
import { StartUI } from "../../src/games/dormantShell/StartUI";
import { TouchNodeUI } from "../../src/games/dormantShell/TouchNodeUI";
import { UIMag } from "../../src/games/dormantShell/UIMag";
import { useStorage } from "../record/page";

let game: Headless;
beforeEach(async () => {
  game = new Headless();
  vi.spyOn(console, "log").mockReturnValue();
  const levels = LevelConfig_scripts.config.map(({ prePath, name }) => [
    `./${prePath}.tsx`,
    prefab(<node {...{ name }} />),
  ]);
  assets.register({
    gameRes: async () => ({ files: {}, art: null }),
    game: async () => ({ files: Object.fromEntries(levels), art: null }),
  });
  await GameMag.getInstance().init();
});
afterEach(() => {
  vi.restoreAllMocks();
  game.close();
});

const names = ["startbtn", "btn_setting", "btn_back", "mode", "btn_leave", "btn_yes", "btn_no"] as const;
const buttons = Object.fromEntries(names.map((name) => [name, ref(Node)])) as Record<
  (typeof names)[number],
  ReturnType<typeof ref<Node>>
>;
/** Each button lies in a place of its own. */
const Key = ({ name }: { name: (typeof names)[number] }) => (
  <node {...{ name }} ref={buttons[name]} x={-300 + 90 * names.indexOf(name)} width={80} height={80} />
);

async function tap(name: (typeof names)[number]): Promise<void> {
  await game.tap(-300 + 90 * names.indexOf(name), 0);
  await game.seconds(0.6);
}

test("from panel to panel the player gets into a level and out of it again", async () => {
  const panels = [ref(Node), ref(Node), ref(Node), ref(Node)] as const;
  const { startbtn, btn_setting, btn_back, btn_leave, btn_yes, btn_no } = buttons;
  await director.launch(
    scene(
      <node name="levels">
        <GameManager />
      </node>,
      <node name="panels">
        <UIMag />
        <node name="PreStartUI">
          <PreStartUI actNode={panels[0]} startbtn={startbtn} />
          <node ref={panels[0]}>
            <Key name="startbtn" />
          </node>
        </node>
        <node name="StartUI">
          <StartUI actNode={panels[1]} showAni="Scale" {...{ btn_setting, btn_back }} />
          <node ref={panels[1]}>
            <Key name="btn_setting" />
            <Key name="btn_back" />
            <node x={-30} width={80} height={80}>
              <ModeBtn modeId={3} />
            </node>
          </node>
        </node>
        <node name="GameUI">
          <GameUI actNode={panels[2]} showAni="Opacity" btn_back={btn_leave} />
          <node ref={panels[2]}>
            <Key name="btn_leave" />
          </node>
        </node>
        <node name="ExitUI">
          <ExitUI actNode={panels[3]} showAni="UpToMid" {...{ btn_yes, btn_no }} />
          <node ref={panels[3]}>
            <Key name="btn_yes" />
            <Key name="btn_no" />
          </node>
        </node>
      </node>,
    ),
  );
  const look = (): unknown[] => [
    (director.scene?.find("panels")?.children ?? []).filter(({ active }) => active).map(({ name }) => name),
    director.scene?.find("levels")?.children.map(({ name }) => name),
  ];
  await game.step(2);
  expect(look()).toEqual([["PreStartUI"], []]);
  await tap("startbtn");
  expect(look()).toEqual([["StartUI"], []]);
  await tap("mode");
  expect(look()).toEqual([["GameUI"], ["3"]]);
  GameConfig.isGamePause = false;
  await tap("btn_leave");
  expect(look()).toEqual([["GameUI", "ExitUI"], ["3"]]);
  await tap("btn_no");
  expect([look(), GameConfig.isGamePause]).toEqual([[["GameUI"], ["3"]], false]);
  await tap("btn_leave");
  await tap("btn_yes");
  expect(look()).toEqual([["StartUI"], []]);
});

test("a level that isn't loaded again is forgotten after 19 others", async () => {
  const loads = vi.spyOn(GameMag.getInstance(), "getPrefab");
  const load = async (level: number): Promise<number> => {
    await GameMag.getInstance().loadLevel(`level/${level}`, () => {});
    return loads.mock.calls.length;
  };
  await load(0);
  for (let i = 0; i < 18; i++) await load(1);
  expect(await load(0)).toBe(2);
  for (let i = 0; i < 19; i++) await load(1);
  expect(await load(0)).toBe(3);
});

test("every third touch is told, and none after the end", async () => {
  const told: number[] = [];
  await director.launch(
    scene(
      <node width={720} height={1280}>
        <TouchNodeUI />
      </node>,
    ),
  );
  let touches = 0;
  const touch = async (times: number): Promise<void> => {
    for (let i = 0; i < times; i++) {
      touches++;
      await game.tap(0, 0);
    }
  };
  globalThis.ADS_CheckTouchTime_OnInit?.(3, () => told.push(touches));
  await touch(7);
  globalThis.ADS_CheckTouchTime_OnStop?.();
  await touch(3);
  expect(told).toEqual([3, 6]);
});

test("signing in is remembered", () => {
  useStorage();
  const visit = (): LocalDataManager => {
    Reflect.set(LocalDataManager, "instance", null);
    return LocalDataManager.getInstance();
  };
  expect(visit().getSignData()).toEqual({ signProgress: 0, lastSignData: "无" });
  visit().setSignData(2, "2026-03-10");
  expect(visit().getSignData()).toEqual({ signProgress: 2, lastSignData: "2026-03-10" });
});
