import { Config_Kelm as Config } from "../../../src/data/Config_Kelm";
import { ItemType_Kelm as Item } from "../../../src/data/Enums_Kelm";
import type { PlayerData_Kelm } from "../../../src/data/PlayerData_Kelm";
import type { ItemCount } from "../../../src/data/sheetRows";
import { getRewardItems } from "../../../src/rewards/explore/exploration";
import { WeaponSignUtils_Kelm as Weapon } from "../../../src/rewards/weaponSign/WeaponSignUtils_Kelm";
import type { Change, Deal, Trade } from "../Books";

const all = (rewards: readonly ItemCount[], times = 1): Change =>
  Object.fromEntries(rewards.map(({ itemId, count }) => [itemId, count * times]));

/** Bits that are set. */
const countBits = (mask: number): number => mask.toString(2).replaceAll("0", "").length;

/** The rewards of each leaf of the almanac that was signed. */
const signed =
  (times: number, video?: number): Deal =>
  (now, before) =>
    Config.SignRewardConfig.filter((_, day) => ((now.signRecord & ~before.signRecord) >> day) & 1).map((reward) => ({
      "days signed": 1,
      ...(video && { [`video ${video}`]: -1 }),
      ...all([reward], times),
    }));

const beginnerGifts =
  (price: Change): Deal =>
  (now, before) =>
    Config.BeginnerGiftConfig.filter((_, day) => now.beginnerGiftState?.[day] && !before.beginnerGiftState?.[day]).map(
      (gifts) => ({ "beginner's gifts": 1, ...price, ...all(gifts) }),
    );

const weaponParts =
  (part: 0 | 1, price: Change): Deal =>
  (now, before) =>
    now.weaponsign_data.flatMap((parts, day) =>
      parts[part] && !before.weaponsign_data[day]?.[part]
        ? [{ "parts of the weapon's days": 1, ...price, ...all(Weapon.rewardsOf(day, part)) }]
        : [],
    );

const exploredHour =
  (price: Change): Deal =>
  (now, before) =>
    now.numOfQuickExplore > before.numOfQuickExplore
      ? [{ "hours of exploration": 1, ...all(getRewardItems(3600)), ...price }]
      : [];

const gathered: Deal = (now: PlayerData_Kelm, before: PlayerData_Kelm) => {
  const seconds = Math.min(6 * 3600, Math.floor((now.lastExploreTime - before.lastExploreTime) / 1000));
  return seconds < 60
    ? []
    : [{ "start of the exploration": [1, Number.POSITIVE_INFINITY], ...all(getRewardItems(seconds)) }];
};

export const gifts: Trade = {
  accounts: {
    "tougher knives": ({ isUnlockKnifeDurability }) => (isUnlockKnifeDurability ? 1 : 0),
    "days signed": ({ signRecord }) => countBits(signRecord),
    "beginner's gifts": ({ beginnerGiftState }) => (beginnerGiftState ?? []).filter((isTaken) => isTaken).length,
    "parts of the weapon's days": ({ weaponsign_data }) => weaponsign_data.flat().filter((isTaken) => isTaken).length,
    "day of the free keys": ({ lastFreeDailyGift }) => lastFreeDailyGift,
    "hours of exploration": ({ numOfQuickExplore }) => numOfQuickExplore,
    "free hours of exploration": ({ freeExploreTimes }) => freeExploreTimes,
    "start of the exploration": ({ lastExploreTime }) => lastExploreTime,
  },
  deals: {
    "a pack from the pouch": (now, before) =>
      before.timeLimitedGiftRewardData
        .filter((pack) => !now.timeLimitedGiftRewardData.some((other) => String(other) === String(pack)))
        .map(([, ids, counts]) => ({
          "video 限时礼包": -1,
          ...all(ids.map((itemId, i) => ({ itemId, count: counts[i] ?? 0 }))),
        })),
    "tougher knives": (now, before) =>
      now.isUnlockKnifeDurability && !before.isUnlockKnifeDurability ? [{ "video 42": -1, "tougher knives": 1 }] : [],
    "a day is signed": signed(1),
    "a day is signed for twice its reward": signed(2, 15),
    "a missed day is made up for": signed(1, 16),
    "a beginner's gift": beginnerGifts({}),
    "a beginner's gift of another day": beginnerGifts({ "video 48": -1 }),
    "a day of the weapon's sign-in": weaponParts(0, {}),
    "a day of the weapon's sign-in, for a video": weaponParts(1, { "video 武器签到": -1 }),
    "the fox's tickets": () => [
      {
        "video 7": -1,
        // whoever has many gets none
        ...Object.fromEntries(Config.FoxDateRewardConfig.map(({ itemId, count }) => [itemId, [0, count] as const])),
      },
    ],
    "free keys": { "day of the free keys": [1, Number.POSITIVE_INFINITY], [Item.c_boxKey]: 20 },
    "keys for a video": { "video 5": -1, [Item.c_boxKey]: 30 },
    "what the hero has gathered": gathered,
    "a free hour of exploration": exploredHour({ "free hours of exploration": -1 }),
    "an hour of exploration for energy": exploredHour({ [Item.c_energy]: -5 }),
    "an hour of exploration for a video": exploredHour({ "video 6": -1 }),
  },
};
