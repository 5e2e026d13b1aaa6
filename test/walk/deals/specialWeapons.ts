import { Config_Kelm as Config } from "../../../src/data/Config_Kelm";
import { ItemType_Kelm as Item } from "../../../src/data/Enums_Kelm";
import type { PlayerData_Kelm } from "../../../src/data/PlayerData_Kelm";
import type { Change, Deal, Trade } from "../Books";
import { giftOf } from "../giftOf";

const FULL = 910;
const WEAPONS = [0, 1];

const levelOf = ({ specialWeapon_lvArr }: PlayerData_Kelm, i: number): number => specialWeapon_lvArr[i] ?? 0;
const stateOf = ({ specialWeapon_stateArr }: PlayerData_Kelm, i: number): number => specialWeapon_stateArr?.[i] ?? 0;
const blessingOf = (player: PlayerData_Kelm, i: number): number => (levelOf(player, i) === 0 ? stateOf(player, i) : 0);
/** With all that is in its levels. */
function experienceOf(player: PlayerData_Kelm, i: number): number {
  const lv = levelOf(player, i);
  const needs = Config.SpecialWeaponUpgradeConfigMap.get(i)?.needExpArr ?? [];
  return lv === 0 ? 0 : needs.slice(0, lv - 1).reduce((sum, need) => sum + need, stateOf(player, i));
}
const costOf = ({ specialWeapon_costResArr }: PlayerData_Kelm, i: number, item: Item): number =>
  specialWeapon_costResArr[i]?.find(([id]) => id === item)?.[1] ?? 0;

const [BLESSING, EXPERIENCE, POINTS, LEAVES] = ["blessing of", "experience of", "points in", "leaves in"];
const WON = "special weapons";

/** For each weapon that the player had, or had not. */
const each =
  (isWon: boolean, changes: (i: number, now: PlayerData_Kelm, before: PlayerData_Kelm) => readonly Change[]): Deal =>
  (now, before) =>
    WEAPONS.filter((i) => levelOf(before, i) > 0 === isWon).flatMap((i) => changes(i, now, before));

const more = (before: PlayerData_Kelm, i: number, blessing: number): Change => ({
  [`${BLESSING} ${i}`]: Math.min(blessing, FULL - blessingOf(before, i)),
});

export const specialWeapons: Trade = {
  accounts: Object.assign(
    { [WON]: (player: PlayerData_Kelm) => WEAPONS.filter((i) => levelOf(player, i) > 0).length },
    ...WEAPONS.map((i) => ({
      [`${BLESSING} ${i}`]: (player: PlayerData_Kelm) => blessingOf(player, i),
      [`${EXPERIENCE} ${i}`]: (player: PlayerData_Kelm) => experienceOf(player, i),
      [`${POINTS} ${i}`]: (player: PlayerData_Kelm) => costOf(player, i, Item.c_active),
      [`${LEAVES} ${i}`]: (player: PlayerData_Kelm) => costOf(player, i, Item.c_zijinye),
    })),
  ),
  deals: {
    "a draw brings a prize": each(false, (i, now, before) =>
      (before.specialWeapon_unlockRewardArr[i] ?? []).map((prize) => ({
        [Item.c_active]: -50,
        ...more(before, i, 50),
        ...giftOf(now, [prize]),
      })),
    ),
    "a draw wins a special weapon": each(false, (i, _, before) => [
      { [Item.c_active]: -50, [`${BLESSING} ${i}`]: -blessingOf(before, i), [WON]: 1 },
    ]),
    "full blessing wins a special weapon": each(false, (i) => [{ [`${BLESSING} ${i}`]: -FULL, [WON]: 1 }]),
    "a video blesses": each(false, (i, _, before) => [{ "video 47": -1, ...more(before, i, 91) }]),
    "points raise a special weapon": each(true, (i) => [
      { [Item.c_active]: -50, [`${POINTS} ${i}`]: 50, [`${EXPERIENCE} ${i}`]: 100 },
    ]),
    "leaves raise a special weapon": each(true, (i) => [
      { [Item.c_zijinye]: -100, [`${LEAVES} ${i}`]: 100, [`${EXPERIENCE} ${i}`]: 100 },
    ]),
    "a special weapon begins again for a video": each(true, (i, _, before) => {
      const [points, leaves] = [costOf(before, i, Item.c_active), costOf(before, i, Item.c_zijinye)];
      return [
        {
          "video 48": -1,
          [`${EXPERIENCE} ${i}`]: -experienceOf(before, i),
          [`${POINTS} ${i}`]: -points,
          [`${LEAVES} ${i}`]: -leaves,
          [Item.c_active]: Math.floor(0.8 * points),
          [Item.c_zijinye]: Math.floor(0.8 * leaves),
        },
      ];
    }),
  },
};
