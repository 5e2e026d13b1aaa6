import { PlayerData_Kelm } from "../../data/Entities_Kelm";
import { ItemType_Kelm as Item } from "../../data/Enums_Kelm";
import { DelegateManager_Kelm as Hub } from "../messages/DelegateManager_Kelm";

/** Whoever holds more tickets of a side mode than this gets no further ones. */
export const MAX_TICKETS = 20;

const isTicket = (id: number): boolean => id === Item.c_standOver || id === Item.c_goldPig;
const isFragment = (id: number): boolean => id > Item.RandomGongFaFragment && id <= Item.RandomGongFaFragment + 1000;

/** Who shows the count of an item. */
const displays = new Map<number, (count: number) => void>([
  [Item.c_coin, (count) => Hub.onRefreshGoldBar.executeDelegates(count)],
  [Item.c_boxKey, (count) => Hub.onRefreshNumKey.executeDelegates(count)],
  [
    Item.c_energy,
    (count) => {
      Hub.onRefreshEnergyBar.executeDelegates(count);
      Hub.onRefreshStartGameBtnUI.executeDelegates();
    },
  ],
  [Item.c_lingqi, (count) => Hub.onRefreshNumLingQi.executeDelegates(count)],
  [Item.c_zijinye, (count) => Hub.onRefreshZiJinYeBar.executeDelegates(count)],
  [Item.c_zhanling, (count) => Hub.onRefreshNumZhanLing.executeDelegates(count)],
  [Item.c_standOver, () => Hub.onRefreshSubModeUI.executeDelegates()],
  [Item.c_goldPig, () => Hub.onRefreshSubModeUI.executeDelegates()],
]);

/**
 * A new record for the running game: what is added to its items follows the rules of tickets and fragments, and shows at
 * once. `takeFragments` may use up fragments that come in, and returns how many are left to add.
 */
export function createLiveRecord(takeFragments: (itemId: number, delta: number) => number): PlayerData_Kelm {
  const player = new PlayerData_Kelm();
  const add = player.item_addCountById.bind(player);
  player.item_addCountById = (id, delta) => {
    const held = player.item_getCountById(id);
    if (isTicket(id) && delta > 0 && held > MAX_TICKETS) {
      Hub.onShowUIFloatText.executeDelegates("你的试炼挑战券已经达到领取上限");
      return held;
    }
    const count = add(id, isFragment(id) ? takeFragments(id, delta) : delta);
    displays.get(id)?.(count);
    return count;
  };
  return player;
}
