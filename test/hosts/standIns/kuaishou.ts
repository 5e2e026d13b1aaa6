import type { KuaishouHost } from "../../../src/hosts/kuaishou/KuaishouHost";
import type { LaunchOptions } from "../../../src/hosts/MiniHost";
import { answer, type Stage, withManners } from "./manners";
import { videoAd } from "./video";

/** Stands for Kuaishou. */
export function kuaishou({ manners, say }: Stage, launch: LaunchOptions = {}): KuaishouHost {
  const host: KuaishouHost = {
    getLaunchOptionsSync: () => launch,
    onShow() {},
    showToast: ({ title }) => say(title),
    vibrateShort() {},
    login: (request) => answer(manners.login, request, { code: "secret code" }),
    addShortcut: (request) => answer(manners.addShortcut, request, undefined),
    addCommonUse: (request) => answer(manners.addCommonUse, request, undefined),
    createRewardedVideoAd: () => videoAd(manners),
    request: (request) => answer(manners.request, request, { data: { code: 1, open_id: "somebody" } }),
  };
  return withManners(host, manners);
}
