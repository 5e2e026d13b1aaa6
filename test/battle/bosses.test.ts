import { afterEach, beforeEach, expect, test } from "vitest";
import type { Node } from "#engine";
import { EnemyBullet_RangeLinear_Route_Kelm as Routed } from "../../src/battle/enemies/bullets/EnemyBullet_RangeLinear_Route_Kelm";
import { Config_Kelm as Config } from "../../src/data/Config_Kelm";
import { GamingData_Kelm as Data } from "../../src/data/GamingData_Kelm";
import { Duel, SHOT } from "./attacks-duel";

const KING = 10101;
const THREE = 20005;

let duel: Duel;
beforeEach(async () => {
  duel = await Duel.start();
});
afterEach(() => duel.battle.close());

const bulletsOut = (): Node[] => Data.enemyBulletNode_middle.children;
const flying = (): Node[] => bulletsOut().filter(({ opacity }) => opacity > 0);

test("a king stands still while his bullets show their ways, and walks when they fly", async () => {
  const king = await duel.bring([THREE], 900, { prefabId: KING });
  await duel.battle.until(() => bulletsOut().length === 3, "the cast");
  const { x } = king.node;
  await duel.seconds(2.4);
  expect([flying().length, king.node.x]).toEqual([0, x]);
  await duel.seconds(0.2);
  expect(flying()).toHaveLength(3);
  await duel.seconds(0.3);
  expect(king.node.x).toBeLessThan(x);
});

test("whoever has no clip for it walks, lays his bullets, and strikes them loose", async () => {
  const chief = await duel.bring([THREE], 900);
  await duel.seconds(0.9);
  expect(bulletsOut()).toEqual([]);
  expect(chief.node.x).toBeLessThan(750);
  await duel.seconds(2.5);
  expect([bulletsOut().length, flying().length]).toEqual([3, 0]);
  await duel.seconds(0.2);
  expect(flying()).toHaveLength(3);
  const { x } = chief.node;
  await duel.seconds(2.5);
  expect(chief.node.x).toBe(x);
  await duel.seconds(0.5);
  expect(chief.node.x).toBeLessThan(x);
});

test("his bullets go with him, but not one that serves somebody else by now", async () => {
  const king = await duel.bring([THREE], 900, { prefabId: KING });
  await duel.battle.until(() => bulletsOut().length === 3, "the cast");
  const [spent] = bulletsOut();
  spent?.emit(Config.e_OnExitBattleRoundRecoveryGameObjNode);
  const [taken, key] = await duel.take(Routed, "bb_rangeLinear_route_10002", 2000);
  expect(taken.node).toBe(spent);
  taken.onInit(9, { x: 1, y: 0 }, SHOT, 1, key);
  king.node.emit(Config.e_OnEnemyAttacked, 1e9, 1);
  expect(bulletsOut()).toEqual([taken.node]);
});

test("an elite stops, shows five ways, and sends three bullets along each", async () => {
  const one = await duel.bring([1040003], 900);
  await duel.battle.until(() => bulletsOut().length === 5, "the ways");
  const { x } = one.node;
  await duel.seconds(0.9);
  expect([flying().length, one.node.x]).toEqual([0, x]);
  await duel.seconds(0.6);
  expect(flying()).toHaveLength(15);
  await duel.seconds(0.5);
  expect(one.node.x).toBeLessThan(x);
});

test.each([
  ["a storm around him", 70001, 2],
  ["a wind behind the hero", 1060001, 2],
  ["a circle of cuts", 90001, 1],
] as const)("%s hurts nobody before its mark is full", async (_, skill, warning) => {
  const others = Data.GameObjNode.children.length;
  const one = await duel.bring([skill], 300, { moveSpeed: 0 });
  await duel.battle.until(() => Data.GameObjNode.children.length > others + 1, "the mark");
  await duel.seconds(warning - 0.1);
  expect(duel.hits).toEqual([]);
  await duel.seconds(1.2);
  expect(duel.hits.length).toBeGreaterThan(0);
  one.node.emit(Config.e_OnEnemyAttacked, 1e9, 1);
  await duel.seconds(5);
  expect([bulletsOut().length, Data.GameObjNode.children.length]).toEqual([0, others]);
});
