import { Component } from "#engine";

/** In charge of pickups that are paid with a video. There are none as long as `isOpenVideoDropItem` is off. */
export class VideoDropItemMag_Kelm extends Component {
  static ins: VideoDropItemMag_Kelm;

  override onLoad(): void {
    VideoDropItemMag_Kelm.ins = this;
  }

  onStartGame(): void {}
  onStopGame(): void {}
}
