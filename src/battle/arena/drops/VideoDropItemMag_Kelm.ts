import { Component } from "#engine";

/** Sets out the pickups that are paid with a video. */
export class VideoDropItemMag_Kelm extends Component {
  static ins: VideoDropItemMag_Kelm;

  override onLoad(): void {
    VideoDropItemMag_Kelm.ins = this;
  }

  onStartGame(): void {}
  onStopGame(): void {}
}
