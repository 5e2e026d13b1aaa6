import { Component, director, type Node } from "#engine";
import type { ItemCount } from "../data/sheetRows";
import { vexo_tt } from "./VEXO_SDK_TT";

/** Brings what Douyin offers into the game: its buttons, its rewards and the recording of battles. */
export class TTSDKMag_Kelm extends Component {
  static ins: TTSDKMag_Kelm | null = null;

  /** What the player has had from the host's features. */
  readonly data = { todayShareRecordState: 0 };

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

  /** Calls back when the player has shared the recorded battle. */
  shareGameRecord(_onShared: () => void): void {}

  /** What a share brings after so many others of the day, or nothing any more. */
  getShareGameRecordRewardConfig(_shares: number): ItemCount[] | null {
    return null;
  }

  onSaveData(): void {}

  /** A parameter with which the host launched the game. */
  getCustomizeParam(_name: string): string | null {
    return null;
  }
}
