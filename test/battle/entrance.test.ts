import { afterEach, expect, test, vi } from "vitest";
import type { Node } from "#engine";
import { DropItemMag_Kelm } from "../../src/battle/arena/drops/DropItemMag_Kelm";
import { BossEntrance } from "../../src/battle/bosses/BossEntrance";
import { EnemyManager_Kelm } from "../../src/battle/enemies/EnemyManager_Kelm";
import { SpineEnemy_Kelm } from "../../src/battle/enemies/kinds/SpineEnemy_Kelm";
import { FloatTextMag_Kelm } from "../../src/battle/hud/FloatTextMag_Kelm";
import { enterRing } from "../../src/battle/practice/ring";
import { Config_Kelm as Config } from "../../src/data/Config_Kelm";
import { DropItemType } from "../../src/data/Enums_Kelm";
import { GamingData_Kelm as Data } from "../../src/data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../src/framework/messages/DelegateManager_Kelm";
import { Battle } from "./harness";

let battle: Battle;
afterEach(() => battle.close());

const GEMS = 40;

test("nothing interrupts a boss who comes: gems gather, weapons pale, and a level waits until his banner has gone", async () => {
  battle = await Battle.start();
  for (const weapon of [204, 205, 208, 217]) for (let level = 0; level < 5; level++) Data.onSelectSkill(weapon);
  for (let i = 0; i < GEMS; i++) {
    DropItemMag_Kelm.ins.onDropItem({ x: 900 * Math.cos(i), y: 900 * Math.sin(i) }, DropItemType.ExpGemstone_2);
  }
  const called = vi.fn();
  Messages.onBossComes.addDelegate(called, test);
  enterRing();
  await battle.until(() => BossEntrance.isOn, "the fence", 200);
  const level = Data.currLv;

  let pauses = 0;
  let seconds = 0;
  for (; BossEntrance.isOn; seconds += 1 / 60) {
    await battle.step();
    if (BossEntrance.isOn && Data.isGamePause) pauses++;
    if (seconds > 2 && seconds < 5) expect(BossEntrance.weaponsSeen).toBeLessThan(0.2);
  }
  expect(called).toHaveBeenCalledOnce();
  expect(seconds).toBeGreaterThan(5);
  expect([pauses, Data.currLv, FloatTextMag_Kelm.ins.currFloatTextCount]).toEqual([0, level, 0]);
  expect(Data.currExp).toBeGreaterThan(Data.currUpgradeNeedExp);

  await battle.until(() => Data.currLv > level, "the level that waited", 200);
  await battle.seconds(1);
  expect(BossEntrance.weaponsSeen).toBeGreaterThan(0.7);
  expect(EnemyManager_Kelm.ins.bossArr).toHaveLength(1);
  Messages.onBossComes.removeDelegate(called, test);
});

test("a boss falls to his end before the chest that he leaves is opened", async () => {
  battle = await Battle.start();
  enterRing();
  await battle.until(() => EnemyManager_Kelm.ins.enemyArr.length > 0 && !BossEntrance.isOn, "the fight", 600);
  const [boss] = EnemyManager_Kelm.ins.bossArr as [Node];
  DropItemMag_Kelm.ins.onDropItem(Data.PlayerNode, DropItemType.Box_1);
  boss.emit(Config.e_OnEnemyAttacked, 1e12, 1);
  let pauses = 0;
  for (; BossEntrance.isOn; await battle.step()) if (Data.isGamePause) pauses++;
  expect([boss.getComponent(SpineEnemy_Kelm)?.spine.current()?.isOver, pauses]).toEqual([true, 0]);
  await battle.until(() => Data.isGamePause, "the chest", 60);
});
