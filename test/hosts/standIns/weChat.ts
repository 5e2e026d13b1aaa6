import type { ShareContent, WeChatHost } from "../../../src/hosts/weChat/WeChatHost";
import { type Stage, withManners } from "./manners";
import { videoAd } from "./video";

/** Stands for WeChat, with or without the operator's analytics. It never tells whether something was shared. */
export function weChat({ manners, say }: Stage): WeChatHost {
  const shareAppMessage = ({ title }: ShareContent): void => say(`转发：${title}`);
  const host: WeChatHost = {
    uma: { onShareAppMessage() {}, shareAppMessage, trackEvent() {} },
    getAccountInfoSync: () => ({ miniProgram: { envVersion: "release" } }),
    onShareAppMessage() {},
    showShareMenu() {},
    shareAppMessage,
    showToast: ({ title }) => say(title),
    vibrateShort() {},
    triggerGC() {},
    createRewardedVideoAd: () => videoAd(manners),
  };
  return withManners(host, manners);
}
