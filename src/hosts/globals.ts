import type { DouyinHost } from "./douyin/DouyinHost";
import type { VEXO_SDK_TT } from "./douyin/VEXO_SDK_TT";
import type { KuaishouHost } from "./kuaishou/KuaishouHost";
import type { VEXO_SDK_KS } from "./kuaishou/VEXO_SDK_KS";
import type { Platforms_Android as AndroidApp } from "./Platforms_Android";
import type { VEXO_SDK_WX } from "./weChat/VEXO_SDK_WX";
import type { WeChatHost } from "./weChat/WeChatHost";

/** What the Android app gives to the game that runs in it. */
interface NativeBridge {
  /** Calls a method without arguments and result. */
  callStatic(className: string, method: string, signature: "()V"): void;
  /** 0 for a player to whom no advertisement is shown. */
  adMode?: number;
}

/** What the game and its hosts share by name. */
declare global {
  var nativeBridge: NativeBridge | undefined;
  /** What Douyin, WeChat and Kuaishou give to a game that runs in them. */
  var tt: DouyinHost | undefined;
  var wx: WeChatHost | undefined;
  var ks: KuaishouHost | undefined;
  /** The Android app reports here how a video ended. */
  var Platforms_Android: AndroidApp;
  var vexo_tt: VEXO_SDK_TT;
  var vexo_wx: VEXO_SDK_WX;
  var vexo_ks: VEXO_SDK_KS;
}
