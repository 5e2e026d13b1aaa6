import { numbered } from "../numbered";

/** A skill as an enemy or a boss carries it. */
export interface EnemySkillData {
  id: number;
  /** Key of `EnemySkillId2TSMap`. */
  weaponClassId: number;
  /** Key of `APKMap_Obj_EnemyBullet`; some skills need none. */
  bulletId: number;
  /** Seconds that the enemy walks afterwards; bosses of the fourth kind and two named ones count the skill itself. */
  fireCoolDownTime: number;
  /** Bullets, knives, strikes or clones of one use. */
  bulletCount: number;
  /** What these mean is up to the class. */
  arg_1: number;
  arg_2: number;
  arg_3: number;
  arg_o?: readonly number[];
}

type Row = readonly [
  id: number,
  weaponClassId: number,
  bulletId: number,
  fireCoolDownTime: number,
  bulletCount: number,
  arg_1?: number,
  arg_2?: number,
  arg_3?: number,
  arg_o?: readonly number[],
];

const rows = [
  // Knives that circle the enemy and ward off every hit
  [10001, 1, 101, 2, 3],
  // Fans of straight shots
  [20001, 2, 201, 2, 1],
  [20002, 2, 201, 2, 3],
  [20003, 2, 201, 2, 5],
  [20007, 2, 202, 2, 1],
  [20008, 2, 202, 1, 1],
  [20009, 2, 202, 1, 3],
  [20010, 2, 202, 1, 5],
  [20011, 2, 205, 1, 1],
  [20012, 2, 205, 1, 3],
  [70021, 2, 203, 2, 1],
  // Strikes from above
  [30001, 3, 301, 1, 1],
  // Bursts beside the hero
  [40001, 4, 401, 1, 1],
  // Makes its neighbours fast
  [50001, 5, 501, 9, 1, 8],
  // Charges: aim time and run time in seconds
  [60001, 6, 1, 2, 1, 1, 1],
  [60002, 6, 1, 1, 1, 1.5, 1],
  [60003, 6, 1, 1, 1, 1, 1],
  [60004, 6, 1, 1, 1, 0, 1],
  [60005, 6, 1, 0, 1, 0, 1],
  // Lingering zones: life and scale
  [70011, 8, 801, 3, 1, 0.5, 1.6],
  [70031, 8, 802, 3, 1, 0.5, 1.6],
  // Lights its fuse and bursts: scale
  [70041, 9, 901, 4, 1, 1],
  // Throws things in a high arc: scale and flight time
  [1000001, 10, 1001, 3, 1, 1.5, 1.5],
  // Charges behind a shield of so many times its health
  [110001, 11, 801, 3, 1, 0.5, 1.6, 1],
  // Rises again as another enemy
  [120001, 12, 801, 3, 1, 4006],
  [120002, 12, 801, 3, 1, 4007],
  // Bosses of the first kind: fans whose paths are shown beforehand
  [20004, 101, 10002, 1, 1],
  [20005, 101, 10002, 1, 3],
  [20006, 101, 10002, 1, 5],
  // Bosses of the second kind and Linghu Chong
  [70001, 103, 30001, 1, 1],
  [80001, 104, 10003, 1, 5],
  [1040001, 104, 10001, 2, 3],
  [1040002, 104, 10001, 1, 3],
  [1040003, 104, 10001, 2, 5],
  [90001, 105, 40001, 1, 1],
  [100001, 106, 50001, 1, 1],
  [1060001, 106, 50001, 3, 1],
  // The elder of Wudang: binding shots, a healing totem, volleys
  [1070001, 107, 60001, 5, 1],
  [1080001, 108, 70001, 8, 1],
  [1090001, 109, 110001, 8, 1, 8000, 800],
  [1100001, 110, 80001, 8, 5, 0.25],
  [1110001, 111, 100001, 8, 10],
  // Feng Qingyang: tracing blades, rings, clones, his sword
  [1120001, 112, 1102, 10, 5, 5, 0, 1],
  [1140001, 112, 1101, 8, 2, 10],
  [1130001, 113, 204, 6, 8, 3],
  [1150001, 115, 1201, 12, 2, 30, 204, 3, [3, 0.5]],
  [1160001, 116, 120001, 8, 24, 8, 0.25, 15, [120002, 2, 1]],
  // The little wolf king: radius, way and speed of his attacks
  [1170001, 117, 70001, 2, 1, 550],
  [1180001, 118, 1301, 2, 1, 2000],
  [1190001, 119, 801, 2, 1, 5000],
  // Bosses of the fourth kind: charges
  [1200001, 120, 801, 2, 1, 1500],
  [1200002, 120, 801, 2, 1, 1500],
  [1200003, 120, 801, 2, 1, 1500],
  [1200004, 120, 801, 2, 1, 1500],
  [1200005, 120, 801, 2, 1, 1500],
  // Their strikes and shots
  [1210001, 121, 70001, 2, 1, 500],
  [1210002, 121, 70001, 2, 1, 600],
  [1220001, 122, 1103, 2, 3, 5],
  [1230001, 123, 10005, 2, 1],
  [1230002, 123, 10006, 2, 1],
  [1240001, 124, 130001, 2, 1, 500],
  [1240002, 124, 130001, 2, 1, 500],
  [1250001, 125, 130001, 2, 1, 500, 800, 1000],
  [1260001, 126, 130001, 2, 1, 500, 2, 500],
  [1260002, 126, 130001, 2, 1, 500, 2, 500],
  [1270001, 127, 140001, 2, 10, 1500, 1.5, 2],
  [1280001, 128, 60001, 2, 1, 2000, 800],
  [1290001, 129, 140002, 2, 10, 500, 0.1],
  [1290002, 129, 140003, 2, 3, 500, 0.1],
  [1300001, 130, 150001, 2, 1, 0.1],
  [1300002, 130, 150002, 2, 1, 0.1],
  // Clones: distance, prefab and share of the health
  [1310001, 131, 0, 2, 4, 500, 10311, 0.2],
  // Floating shields
  [1320001, 132, 160001, 2, 1, 4],
  // Bosses of the first chapters: their charges, sweeps, drums, leaps and fires
  [1200006, 120, 0, 1.5, 1, 1500],
  [1200007, 120, 0, 1.5, 1, 1750],
  [1200008, 120, 0, 1.5, 1, 2000],
  [1210003, 121, 70001, 1.5, 1, 720],
  [1210004, 121, 70001, 1.5, 1, 780],
  [1220002, 122, 122001, 1.5, 5, 6],
  [1220003, 122, 122001, 1.5, 3, 5],
  [1250002, 125, 130001, 1.5, 1, 440, 700, 960],
  [1260003, 126, 130001, 1.5, 1, 360, 1.25, 650],
  [1260004, 126, 130001, 1.5, 1, 330, 0.3, 1200],
  // Rocks around the hero: how far, and how many seconds apart
  [1330001, 133, 133001, 1.5, 14, 420, 0.18],
  // Claws in three rows: distance, seconds and degrees from one to the next
  [1340001, 134, 134001, 1.5, 21, 235, 0.035, 27],
  // Whoever runs across the arena: distance from one way to the next
  [1350001, 135, 135001, 1.5, 5, 500],
  [1350002, 135, 135002, 1.5, 5, 500],
  [1350003, 135, 135003, 1.5, 5, 560],
  [1350004, 135, 135004, 1.5, 5, 460],
  // A weapon that comes back: how far it flies, and how wide its way is
  [1360001, 136, 136001, 1.5, 1, 1500, 300],
  [1360002, 136, 136002, 1.5, 1, 1700, 320],
  // A wind that follows for so many seconds
  [1370001, 137, 50001, 1.5, 1, 5],
] as const satisfies readonly Row[];

/** Whoever names another one hears of it from the compiler. */
export type EnemySkillId = (typeof rows)[number][0];

export const EnemySkillConfigMap: ReadonlyMap<number, EnemySkillData> = numbered(
  "enemy skill row",
  (rows as readonly Row[]).map(
    ([id, weaponClassId, bulletId, fireCoolDownTime, bulletCount, arg_1 = 0, arg_2 = 0, arg_3 = 0, arg_o]) => [
      id,
      {
        id,
        weaponClassId,
        bulletId,
        fireCoolDownTime,
        bulletCount,
        arg_1,
        arg_2,
        arg_3,
        ...(arg_o && { arg_o }),
      },
    ],
  ),
);
