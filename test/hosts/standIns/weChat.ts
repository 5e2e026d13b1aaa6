import { weChatSettings } from "../../../src/hosts/weChat/settings";
import type { ShareContent, WeChatApi } from "../../../src/hosts/weChat/WeChatApi";
import { type Stage, withManners } from "./manners";
import { videoAd } from "./video";

/** Stands for WeChat, with or without the operator's analytics. It never tells whether something was shared. */
export function weChat({ manners, say }: Stage): WeChatApi {
  let askGame: Parameters<NonNullable<WeChatApi["onNeedPrivacyAuthorization"]>>[0] | undefined;
  const shareAppMessage = ({ title }: ShareContent): void => say(`转发：${title}`);
  const host: WeChatApi = {
    uma: { onShareAppMessage() {}, shareAppMessage, trackEvent() {} },
    getAccountInfoSync: () => ({ miniProgram: { envVersion: "release" } }),
    onShareAppMessage() {},
    showShareMenu() {},
    shareAppMessage,
    onNeedPrivacyAuthorization(listener) {
      askGame = listener;
    },
    requirePrivacyAuthorize() {
      if (askGame) askGame(({ event }) => say(`隐私授权：${event}`));
      else say("微信询问是否同意隐私政策");
    },
    showToast: ({ title }) => say(title),
    vibrateShort() {},
    triggerGC() {},
    createRewardedVideoAd: () => videoAd({ manners, say }),
  };
  return withManners(host, manners);
}

export function enter(stage: Stage): void {
  weChatSettings.videoUnit = "unit";
  globalThis.wx = weChat(stage);
}
