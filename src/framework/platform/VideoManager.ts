import { AudioMag } from "../audio/AudioMag";
import { platform } from "./platform";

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
    platform.showVideo(onSuccess, onFail);
  }

  /** One short vibration, and no other for so many milliseconds. */
  onShake(duration: number): void {
    if (!this.isCanShake || !AudioMag.getInstance().isOpenVibrate) return;
    this.isCanShake = false;
    platform.vibrateShort();
    setTimeout(() => {
      this.isCanShake = true;
    }, duration);
  }

  onAddDesktop(onDone: () => void): void {
    platform.addShortcut(onDone);
  }
}

globalThis.vexoVideoManager = VideoManager.getInstance();
