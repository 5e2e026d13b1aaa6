import { LocalStorageUtils } from "../framework/storage/LocalStorageUtils";
import { HostWrapper } from "./HostWrapper";

const SIDEBAR_LAUNCHES = ["021001", "021036", "101001", "101036"];

/** The door to Douyin. */
export class VEXO_SDK_TT extends HostWrapper {
  /** How the game was opened, in the host's own codes. */
  launchScene = "";

  /** Lets the storage keep a file of each entry where the host has files. */
  onInitLocalStorageFunc(): void {}

  checkIsLanchWithSidebar(): boolean {
    return SIDEBAR_LAUNCHES.includes(this.launchScene);
  }

  async navigateToScene(scene = "sidebar"): Promise<boolean> {
    this.launchScene = "021036";
    this.showToast(`跳转场景 ${scene}`);
    return true;
  }

  shareInvite(onDone: () => void): void {
    this.grant("分享成功", onDone);
  }

  /** Whether there is a recording that can be shared. */
  checkShareVideo(): boolean {
    return false;
  }

  shareVideo(onDone: () => void): void {
    onDone();
  }

  checkFavorite(): boolean {
    return true;
  }

  showFavoriteGuide(onSuccess: () => void, _onFail?: () => void): void {
    onSuccess();
  }

  showRevisitGuide(): void {
    this.showToast("展示收藏回访引导");
  }

  async checkShortcut(): Promise<boolean> {
    return LocalStorageUtils.localStorage_getItem("IsShortCut") === "true";
  }

  override addShortcut(onDone: () => void): void {
    LocalStorageUtils.localStorage_setItem("IsShortCut", "true");
    super.addShortcut(onDone);
  }

  reportAnalytics(_event: string, _parameters: object = {}): void {}
}

export const vexo_tt = new VEXO_SDK_TT();
globalThis.vexo_tt = vexo_tt;
