import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { Node } from "#engine";
import { EnemyBullet_Arrest_Kelm as Bonds } from "../../src/battle/enemies/bullets/EnemyBullet_Arrest_Kelm";
import { EnemyBullet_DefenFloat_Kelv as Ring } from "../../src/battle/enemies/bullets/EnemyBullet_DefenFloat_Kelv";
import { EnemyBullet_DualAttackSpine_Kelm as Likeness } from "../../src/battle/enemies/bullets/EnemyBullet_DualAttackSpine_Kelm";
import { EnemyBullet_RestoreTown_Kelm as Tower } from "../../src/battle/enemies/bullets/EnemyBullet_RestoreTown_Kelm";
import { EnemyBullet_RotatingSingle_Kelm as Blade } from "../../src/battle/enemies/bullets/EnemyBullet_RotatingSingle_Kelm";
import { Player_Kelm } from "../../src/battle/hero/Player_Kelm";
import { Config_Kelm as Config } from "../../src/data/Config_Kelm";
import { EnemySkillConfigMap, type EnemySkillData } from "../../src/data/enemies/EnemySkillConfigMap";
import { GamingData_Kelm as Data } from "../../src/data/GamingData_Kelm";
import { CommonSkillType_Kelm as Skill, WeaponType_Kelm as Weapon } from "../../src/data/skills/skillIds";
import { Duel, SHOT } from "./attacks-duel";

let duel: Duel;
beforeEach(async () => {
  duel = await Duel.start();
});
afterEach(() => duel.battle.close());

const END = Config.e_OnExitBattleRoundRecoveryGameObjNode;
const speed = (): number => Data.PlayerGamingInfo.moveSpeed;

async function bind(seconds: number, onEnd = () => {}): Promise<Node> {
  const [bonds, key] = await duel.take(Bonds, "bb_arrest_90001", 0);
  bonds.onInit(key, seconds, 4 * SHOT + 3, onEnd);
  return bonds.node;
}

test("bonds hold the hero for four blows; what he learns meanwhile is not lost", async () => {
  const before = speed();
  const release = vi.fn();
  await bind(2, release);
  await duel.seconds(0.5);
  await bind(0.3);
  await duel.seconds(0.5);
  Data.onSelectSkill(Skill.MoveSpeedBonus);
  expect([speed(), release.mock.calls.length]).toEqual([0, 0]);
  await duel.seconds(0.6);
  expect(speed()).toBeGreaterThan(before);
  expect(release).toHaveBeenCalledOnce();
  expect(duel.hits.filter(({ isMelee, damage }) => isMelee && damage === SHOT)).toHaveLength(4);
});

test("bonds that are taken away let the hero go, and nobody hears of it", async () => {
  const before = speed();
  const release = vi.fn();
  const bonds = await bind(2, release);
  expect(speed()).toBe(0);
  for (let i = 0; i < 2; i++) bonds.emit(END);
  expect(speed()).toBe(before);
  expect(release).not.toHaveBeenCalled();
});

test("a tower gives its boss health until the hero's weapons have torn it down", async () => {
  const boss = await duel.bring([], 700);
  const onRestoreHP = vi.fn();
  Object.assign(boss, { onRestoreHP });
  const [tower, key] = await duel.take(Tower, "bb_restoreTown_110001", 260);
  const onFall = vi.fn();
  tower.onInit(key, 1e9, 800, onFall);
  await duel.seconds(1.1);
  expect(onRestoreHP.mock.calls).toEqual([[800], [800], [800]]);
  tower.onInit(key, 30, 800, onFall);
  Data.PlayerNode.getComponent(Player_Kelm)?.onEquipWeaponByWeaponType(Weapon.RotatingKnife);
  await duel.battle.until(() => !tower.node.isActive, "its fall", 60);
  expect(onFall).toHaveBeenCalledOnce();
  const healed = onRestoreHP.mock.calls.length;
  await duel.seconds(1);
  expect(onRestoreHP).toHaveBeenCalledTimes(healed);
});

test("a blade circles its place, and cuts the hero once at each touch", async () => {
  const [blade] = await duel.take(Blade, "bb_rotationSelf_80001", 340, 90);
  blade.onInit(() => {}, 360, SHOT);
  await duel.seconds(1.9);
  expect(duel.hits).toMatchObject([
    { isMelee: true, damage: SHOT },
    { isMelee: true, damage: SHOT },
  ]);
  expect(blade.actNode.angle + blade.node.angle).toBeCloseTo(0);
  blade.onRemoveSelf();
  await duel.seconds(2);
  expect(duel.hits).toHaveLength(2);
});

test("a ring spreads out, lets its bullets go one by one, and is gone with the last", async () => {
  const others = Data.GameObjNode.children.length;
  const boss = await duel.bring([], 1000, { moveSpeed: 0 });
  const [ring, key] = await duel.take(Ring, "bb_defenFloat_160001", 1000);
  ring.onInit(boss.node, key, 1, SHOT);
  const circling = (): Node[] => Data.GameObjNode.children.filter(({ name }) => name === "bb_defenFloat_160001_sub_1");
  await duel.seconds(0.9);
  const away = circling().map(({ x, y }) => Math.round(Math.hypot(x - boss.node.x, y - boss.node.y)));
  expect(away).toEqual(Array(4).fill(ring.offsetRange));
  await duel.seconds(0.9);
  expect(circling()).toHaveLength(3);
  await duel.seconds(2.9);
  expect([circling().length, ring.node.isActive]).toEqual([0, false]);
  await duel.seconds(1);
  expect(Data.GameObjNode.children).toHaveLength(others + 1);
});

test("a ring without its middle breaks up", async () => {
  const boss = await duel.bring([], 1000);
  const [ring, key] = await duel.take(Ring, "bb_defenFloat_160001", 1000);
  ring.onInit(boss.node, key, 1, SHOT);
  await duel.seconds(0.5);
  boss.onAutoRecovery();
  await duel.seconds(0.1);
  expect(ring.node.isActive).toBe(false);
});

test("a boss's likeness stops to shoot fans, and hurts half as much by touch, until he calls it back", async () => {
  const boss = await duel.bring([], 3000, { damagePoint: 40, damagePointRange: 2 * SHOT });
  const row = { ...(EnemySkillConfigMap.get(1150001) as EnemySkillData), arg_3: 4 };
  const [likeness, key] = await duel.take(Likeness, "eb_dualSelf_1201", 900);
  likeness.onInit(key, row, boss);
  await duel.seconds(2.1);
  const { x } = likeness.node;
  expect(x).toBeLessThan(600);
  const shots = (): Node[] => Data.enemyBulletNode_middle.children.filter((node) => node !== likeness.node);
  await duel.battle.until(() => shots().length > 0, "the fan", 5);
  expect(likeness.node.x).toBeCloseTo(x, 0);
  const angles = shots().map(({ angle }) => (angle + 360) % 360);
  expect(angles.map((angle) => Math.round(angle - (angles[2] as number)))).toEqual([-30, -15, 0, 15, 30]);
  await duel.seconds(4);
  duel.hits.length = 0;
  await duel.seconds(0.9);
  const touches = duel.hits.filter(({ damage }) => damage === 20);
  expect(touches.length).toBeGreaterThan(2);
  expect(touches.length).toBeLessThan(6);
  likeness.node.emit(END);
  await duel.seconds(3);
  expect(Data.enemyBulletNode_middle.children).toEqual([]);
});
