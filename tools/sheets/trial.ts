import type { ShopRefreshData_BP, TrialGeneratorData } from "../../src/data/sheetRows";
import { upTo } from "./sheet";

const layerCount = 100;

/** Kinds of spawns. The foe that closes a layer has one of its own, but counts as an ordinary enemy. */
const normal = 0;
const elite = 1;
const great = 3;

/**
 * The five waves of a layer: when groups of its two common enemies come, and how many a group has. The groups grow by
 * one every ten layers, those of the second enemy every twenty. Who is in the first wave has levels for a pack that is
 * still almost empty.
 */
const waves = [
  { level: 1.01, first: [1, 3, 6, 7, 9], size: 8, second: [], secondSize: 0, span: 5, elites: [7] },
  { level: 2.3, first: [1, 3, 5, 8, 10], size: 12, second: [], secondSize: 0, span: 6, elites: [6, 11] },
  { level: 3.5, first: [1, 3, 5, 8, 10], size: 13, second: [4, 7, 11], secondSize: 13, span: 7, elites: [6, 12] },
  { level: 4.7, first: [1, 3, 6, 8, 10], size: 17, second: [4, 7, 11], secondSize: 15, span: 8, elites: [5, 9, 13] },
  {
    level: 6,
    first: [1, 2, 4, 6, 8, 10],
    size: 20,
    second: [3, 5, 9, 12],
    secondSize: 18,
    span: 8,
    elites: [4, 7, 11],
  },
] as const;

/** Great foes in the order in which the layers meet them; the swordsman 301 is for those who have come far. */
const greatFoes = [300, 302, 303, 304, 305, 306, 307, 308, 309, 310, 311, 312, 313, 301];

/**
 * How many times the levels of the first layer a layer has: they rise steeply at first, to where a player who has just
 * found the tower has to think, and then by less and less.
 */
function growth(layer: number): number {
  return 1 + 112.33 * ((layer - 1) / 44) ** 0.85;
}

/** The first of all has to fall to whatever the first shelves have brought, so he is slow to grow up. */
function eliteShare(layer: number, wave: number): number {
  const isYoung = wave === 1 && layer > 1 && layer < 45;
  return 0.945 * wave * (isYoung ? 0.5 + (0.5 * layer) / 45 : 1);
}

/** Enemies of the trial tower, rows as `TrialGeneratorArgType_BP` names them. */
export function trialWaves(): TrialGeneratorData[] {
  return upTo(layerCount).flatMap((layer) => waves.flatMap((_, i) => waveRows(layer, i + 1)).map((d) => ({ d })));
}

function waveRows(layer: number, wave: number): number[][] {
  const plan = waves[wave - 1];
  if (!plan) return [];
  const decade = Math.floor(layer / 10);
  const level = Math.ceil(plan.level * growth(layer));
  const row = (time: number, id: number, type: number, enemyLv: number, count: number, span: number) => [
    layer,
    wave,
    time,
    id,
    type,
    Math.max(1, enemyLv),
    count,
    span,
  ];
  const rows = [
    ...plan.first.map((time) => row(time, 100 + ((layer - 1) % 13), normal, level, plan.size + decade, plan.span)),
    ...plan.second.map((time) =>
      row(time, 100 + (layer % 13), normal, level, plan.secondSize + Math.floor(decade / 2), plan.span),
    ),
    ...plan.elites.map((time, i) =>
      row(time, 200 + ((layer - 1 + i) % 18), elite, Math.floor(eliteShare(layer, wave) * growth(layer)), 1, 1),
    ),
  ];
  const last = greatFoes[(layer - 1) % greatFoes.length];
  if (wave === waves.length && last) rows.push(row(8, last, great, Math.floor(5.775 * growth(layer)), 1, 1));
  return rows;
}

/** Rewards of the layers; what stands there about enemies is only a summary. */
export function trialLayers(): object[] {
  return upTo(layerCount).map((layer) => ({
    layer,
    time: 90,
    enemyLv: Math.floor(6 * growth(layer)),
    generateTime: 20,
    mapType: Math.floor((layer - 1) / 5) % 4,
    enemy: [
      [210001 + 10 * layer, waves.flatMap((_, i) => waveRows(layer, i + 1)).reduce((sum, d) => sum + (d[6] ?? 0), 0)],
    ],
    passReward: [
      [10001, layer > 3 ? 10 : 30],
      [10005, 50],
    ],
    repeatReward: [[10003, 1000 + 2000 * layer]],
    failReward: [[10003, 200 + 400 * layer]],
  }));
}

const videoGridAt = [4, 9, 15, 21, 27, 33, 39, 45, 51, 57, 63, 69];
const freeGridAt = [1, 3, 5, 7, 10, 13, 16];

/** What each refresh of the shop in the trial backpack may hold; after the last one it starts anew. */
export function backpackShop(): ShopRefreshData_BP[] {
  return upTo(70).map((k): ShopRefreshData_BP => {
    const refresh = k - 1;
    const better = step(refresh, [0, 6, 12, 18, 30]);
    return {
      refreshTime: refresh,
      videoGridCount: videoGridAt.includes(refresh) ? 1 : 0,
      freeGridCount: refresh === 0 ? 0 : freeGridAt.includes(refresh) ? 0.9 : 0.015,
      lv2ItemCount: [0, 0.05, 0.1, 0.2, 0.025][step(refresh, [0, 1, 5, 10, 25])] ?? 0,
      randomItemTypeArr: [0, 1, 11, 12, 13],
      randomItemWeightArr: [20 + 5 * better, 10, 750 - 10 * better, 20 + 5 * better, 200],
    };
  });
}

/** Index of the last start that has been reached. */
function step(value: number, starts: readonly number[]): number {
  return starts.findLastIndex((start) => value >= start);
}
