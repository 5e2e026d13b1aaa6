import { AudioMag } from "../framework/audio/AudioMag";
import { Platforms_Android } from "./Platforms_Android";
import { TTSDKMag_Kelm } from "./TTSDKMag_Kelm";
import { vexo_tt } from "./VEXO_SDK_TT";
import { vexo_wx } from "./VEXO_SDK_WX";
import { WXSDKMag_Kelm } from "./WXSDKMag_Kelm";

/** Offers the player a video for a reward, and lets the device vibrate. */
export class VideoManager {
  private static instance: VideoManager | null = null;
  private isCanShake = true;

  static getInstance(): VideoManager {
    VideoManager.instance ??= new VideoManager();
    return VideoManager.instance;
  }

  /**
   * Calls exactly one of the two, once: the first when the video was watched to its end, maybe inside this call.
   * The label names the offer.
   */
  showVideo(_label: string, onSuccess: () => void, onFail?: () => void): void {
    Platforms_Android.getInstance().showRewardedVideo(onSuccess, onFail);
  }

  /** One short vibration, and no other for so many milliseconds. */
  onShake(duration: number): void {
    if (!this.isCanShake || !AudioMag.getInstance().isOpenVibrate) return;
    this.isCanShake = false;
    if (TTSDKMag_Kelm.ins) vexo_tt.vibrateShort();
    else if (WXSDKMag_Kelm.ins) vexo_wx.vibrateShort();
    setTimeout(() => {
      this.isCanShake = true;
    }, duration);
  }

  onAddDesktop(onDone: () => void): void {
    vexo_tt.addShortcut(onDone);
  }
}

globalThis.vexoVideoManager = VideoManager.getInstance();
