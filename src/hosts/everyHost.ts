import { registerPlatform } from "../framework/platform/platform";
import { Platforms_Android } from "./Platforms_Android";
import { TTSDKMag_Kelm } from "./TTSDKMag_Kelm";
import "./VEXO_SDK_KS";
import { vexo_tt } from "./VEXO_SDK_TT";
import { vexo_wx } from "./VEXO_SDK_WX";
import { WXSDKMag_Kelm } from "./WXSDKMag_Kelm";

/** Whatever the game asks for goes to the host that has it. */
registerPlatform({
  showVideo: (onWatched, onFail) => Platforms_Android.getInstance().showRewardedVideo(onWatched, onFail),
  vibrateShort() {
    if (TTSDKMag_Kelm.ins) vexo_tt.vibrateShort();
    else if (WXSDKMag_Kelm.ins) vexo_wx.vibrateShort();
  },
  addShortcut: (onDone) => vexo_tt.addShortcut(onDone),
  gameOver: () => Platforms_Android.getInstance().gameOver(),
  showInsertAd() {
    const android = Platforms_Android.getInstance();
    setTimeout(() => android.showInsertAd(), android.delay);
  },
});
