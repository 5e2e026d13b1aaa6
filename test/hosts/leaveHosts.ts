import { vi } from "vitest";
import { LocalStorageUtils } from "../../src/framework/storage/LocalStorageUtils";
import { Platforms_Android } from "../../src/hosts/android/Platforms_Android";
import { vexo_tt } from "../../src/hosts/douyin/VEXO_SDK_TT";
import { vexo_ks } from "../../src/hosts/kuaishou/VEXO_SDK_KS";
import { vexo_wx } from "../../src/hosts/weChat/VEXO_SDK_WX";

/** The next page opens in a plain browser. */
export function leaveHosts(): void {
  vi.unstubAllGlobals();
  Object.assign(Platforms_Android.getInstance(), { hasinit: false, isOnAndroid: false });
  for (const door of [vexo_tt, vexo_wx, vexo_ks]) Object.assign(door, { videoAd: null, isCanShowVideo: true });
  Object.assign(vexo_tt, { tt: null, launchScene: "" });
  Object.assign(vexo_wx, { wx: null, uma: null });
  Object.assign(vexo_ks, { ks: null, isFromShortcut: false });
  for (const hook of ["func_readFile", "func_writeFile", "func_removeFile", "func_clearSaveFile"] as const)
    LocalStorageUtils[hook] = null;
}
