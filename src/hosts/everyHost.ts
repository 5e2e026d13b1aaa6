import { registerPlatform } from "../framework/platform/platform";
import { TTSDKMag_Kelm } from "./douyin/TTSDKMag_Kelm";
import { vexo_tt } from "./douyin/VEXO_SDK_TT";
import { KSSDKMag_Kelm } from "./kuaishou/KSSDKMag_Kelm";
import { vexo_ks } from "./kuaishou/VEXO_SDK_KS";
import { Platforms_Android } from "./Platforms_Android";
import { vexo_wx } from "./weChat/VEXO_SDK_WX";
import { WXSDKMag_Kelm } from "./weChat/WXSDKMag_Kelm";

/** Whatever the game asks for goes to the host that has it. */
registerPlatform({
  showVideo: (onWatched, onFail) => Platforms_Android.getInstance().showRewardedVideo(onWatched, onFail),
  vibrateShort() {
    if (KSSDKMag_Kelm.ins) vexo_ks.vibrateShort();
    else if (TTSDKMag_Kelm.ins) vexo_tt.vibrateShort();
    else if (WXSDKMag_Kelm.ins) vexo_wx.vibrateShort();
  },
  addShortcut: (onDone, onFail) => vexo_tt.addShortcut(onDone, onFail),
  gameOver: () => Platforms_Android.getInstance().gameOver(),
  showInsertAd() {
    const android = Platforms_Android.getInstance();
    setTimeout(() => android.showInsertAd(), android.delay);
  },
  collectMemory: () => TTSDKMag_Kelm.ins?.collectMemory(),
  launchParameter: (name) => TTSDKMag_Kelm.ins?.getCustomizeParam(name) ?? null,
});
