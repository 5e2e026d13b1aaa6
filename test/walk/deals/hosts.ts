import { TTSDKMag_Kelm } from "../../../src/hosts/douyin/TTSDKMag_Kelm";
import { RewardState, rewards } from "../../../src/hosts/features";
import { WXSDKMag_Kelm } from "../../../src/hosts/weChat/WXSDKMag_Kelm";
import type { Change, Deal, Trade } from "../Books";

/** What was taken when somebody last looked; the player's own record doesn't tell. */
const taken = new Set<Deal>();

/** Given when the host's record says for the first time that it is his. */
function once(readState: () => RewardState | undefined, reward: keyof typeof rewards): Deal {
  const change: Change = Object.fromEntries(rewards[reward].map(({ itemId, count }) => [itemId, count]));
  const deal = (): Change[] => {
    const isNew = !taken.has(deal);
    const isTaken = readState() === RewardState.Taken;
    if (isTaken) taken.add(deal);
    else taken.delete(deal);
    return isTaken && isNew ? [change] : [];
  };
  return deal;
}

export const hosts: Trade = {
  deals: {
    "a share on Douyin": once(() => TTSDKMag_Kelm.ins?.data.todayShareState, "share"),
    "a favourite on Douyin": once(() => TTSDKMag_Kelm.ins?.data.favoriteState, "favorite"),
    "the side bar of Douyin": once(() => TTSDKMag_Kelm.ins?.data.sidebarState, "sidebar"),
    "a shortcut of Douyin": once(() => TTSDKMag_Kelm.ins?.data.shortcutState, "shortcut"),
    "a share on WeChat": once(() => WXSDKMag_Kelm.ins?.data.todayShareState, "share"),
  },
};
