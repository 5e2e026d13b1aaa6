import { DelegateManager_Kelm } from "../framework/messages/DelegateManager_Kelm";

/** What the game's doors to the mini-game hosts have in common. Without its host, a door grants what it is asked for. */
export abstract class HostWrapper {
  onInit(): void {}

  /** Whether the host runs a trial version of the game. */
  isDebug(): boolean {
    return false;
  }

  vibrateShort(): void {}

  addShortcut(onDone: () => void): void {
    this.grant("添加桌面成功", onDone);
  }

  protected grant(text: string, onDone: () => void): void {
    this.showToast(text);
    onDone();
  }

  protected showToast(text: string): void {
    DelegateManager_Kelm.onShowUIFloatText.executeDelegates(text);
  }
}
