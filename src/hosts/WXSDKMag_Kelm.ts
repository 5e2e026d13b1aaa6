import { Component, director, type Node } from "#engine";

/** Brings what WeChat offers into the game: the daily reward for sharing it. */
export class WXSDKMag_Kelm extends Component {
  static ins: WXSDKMag_Kelm | null = null;

  override onLoad(): void {
    if (WXSDKMag_Kelm.ins) {
      this.destroy();
      return;
    }
    WXSDKMag_Kelm.ins = this;
    director.keep(this.node);
  }

  /** Puts the share button under a part of the main menu. */
  onInitShareBtn(_parent: Node): void {}
}
