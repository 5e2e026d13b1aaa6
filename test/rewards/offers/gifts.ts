import { currentDay as giftDay, takeGift } from "../../../src/rewards/beginnerGift/beginnerGift";
import { takeFreeHour } from "../../../src/rewards/explore/exploration";
import { takeFreeKeys } from "../../../src/rewards/keys/keyChests";
import { currentDay, signDay } from "../../../src/rewards/signIn/almanac";
import { Part, WeaponSignUtils_Kelm as Weapon } from "../../../src/rewards/weaponSign/WeaponSignUtils_Kelm";
import type { Offer } from "./Offer";

export default {
  "today's leaf of the almanac": { again: "at midnight, for two", take: () => signDay(currentDay()) },
  "today's gift for a beginner": { again: "at midnight, for a week", take: () => void takeGift(giftDay()) },
  "free keys": { again: "at midnight", take: takeFreeKeys },
  "a free hour of exploration": { again: "at midnight", take: takeFreeHour },
  "one more day of the weapon's sign-in": {
    again: "at midnight",
    take: () => {
      Weapon.GetTime();
      for (let day = 0; day < 7; day++) Weapon.take(day, Part.Normal);
    },
  },
} satisfies Record<string, Offer>;
