import type { ItemCount } from "../../../src/data/sheetRows";
import { LocalStorageUtils } from "../../../src/framework/storage/LocalStorageUtils";
import { DateUtils } from "../../../src/framework/utils/DateUtils";
import { TTSDKMag_Kelm } from "../../../src/hosts/douyin/TTSDKMag_Kelm";
import { RewardState, rewards } from "../../../src/hosts/features";
import { KSSDKMag_Kelm } from "../../../src/hosts/kuaishou/KSSDKMag_Kelm";
import { WXSDKMag_Kelm } from "../../../src/hosts/weChat/WXSDKMag_Kelm";
import type { Change, Deal, Trade } from "../Books";

/** How far each deal was when somebody last looked, by whose storage; the player's own record doesn't tell. */
const known = new WeakMap<object, Map<Deal, number>>();

function recall(): Map<Deal, number> {
  const deals = known.get(LocalStorageUtils.storage) ?? new Map<Deal, number>();
  known.set(LocalStorageUtils.storage, deals);
  return deals;
}

const changeOf = (items: readonly ItemCount[]): Change =>
  Object.fromEntries(items.map(({ itemId, count }) => [itemId, count]));

/** Given when the host's record says for the first time that it is his, or for the first time on a day. */
function once(
  readState: () => RewardState | undefined,
  reward: keyof typeof rewards,
  readDay: () => number | undefined = () => 0,
): Deal {
  const change = changeOf(rewards[reward]);
  const deal = (): Change[] => {
    const taken = recall();
    const day = readDay() ?? 0;
    const isNew = taken.get(deal) !== day;
    const isTaken = readState() === RewardState.Taken;
    if (isTaken) taken.set(deal, day);
    else taken.delete(deal);
    return isTaken && isNew ? [change] : [];
  };
  return deal;
}

/** Given for each film of the day, as long as its rewards last. */
function sharedFilm(): Change[] {
  const shares = TTSDKMag_Kelm.ins?.data.todayShareRecordState ?? 0;
  const before = recall().get(sharedFilm) ?? 0;
  recall().set(sharedFilm, shares);
  const reward = shares > before && TTSDKMag_Kelm.ins?.getShareGameRecordRewardConfig(before);
  return reward ? [changeOf(reward)] : [];
}

const dayOnDouyin = () => TTSDKMag_Kelm.ins?.data.lastLoginTime;

export const hosts: Trade = {
  deals: {
    "a share on Douyin": once(() => TTSDKMag_Kelm.ins?.data.todayShareState, "share", dayOnDouyin),
    "a favourite on Douyin": once(() => TTSDKMag_Kelm.ins?.data.favoriteState, "favorite"),
    "the side bar of Douyin": once(() => TTSDKMag_Kelm.ins?.data.sidebarState, "sidebar", dayOnDouyin),
    "a shortcut of Douyin": once(() => TTSDKMag_Kelm.ins?.data.shortcutState, "shortcut"),
    "a film shared on Douyin": sharedFilm,
    "a favourite on Kuaishou": once(() => KSSDKMag_Kelm.ins?.data.favoriteState, "favorite"),
    "a shortcut of Kuaishou": once(() => KSSDKMag_Kelm.ins?.data.shortcutState, "shortcut"),
    "a share on WeChat": once(
      () => WXSDKMag_Kelm.ins?.data.todayShareState,
      "share",
      () => DateUtils.getTodayStartTimestamp(new Date(WXSDKMag_Kelm.ins?.data.lastSaveTime ?? 0)),
    ),
  },
};
