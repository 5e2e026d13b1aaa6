import { Component, director, type Node } from "#engine";
import { vexo_tt } from "./VEXO_SDK_TT";

/** Brings what Douyin offers into the game: its buttons, its rewards and the recording of battles. */
export class TTSDKMag_Kelm extends Component {
  static ins: TTSDKMag_Kelm | null = null;

  override onLoad(): void {
    if (TTSDKMag_Kelm.ins) {
      this.destroy();
      return;
    }
    TTSDKMag_Kelm.ins = this;
    director.keep(this.node);
    vexo_tt.onInitLocalStorageFunc();
  }

  /** Puts the button of the host's features under a part of the main menu. */
  onInitBtnTT(_parent: Node): void {}

  /** After a battle, when there is much that is no longer needed. */
  collectMemory(): void {}

  onGameStartResetData(): void {}

  onRecord_start(_seconds: number): void {}

  onRecord_resume(_seconds: number): void {}

  onRecord_stop(): void {}

  /** Whether the battle was recorded long enough to be shared for a reward. */
  checkGameRecord(): boolean {
    return false;
  }

  /** A parameter with which the host launched the game. */
  getCustomizeParam(_name: string): string | null {
    return null;
  }
}
