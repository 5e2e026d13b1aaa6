import { HostWrapper } from "./HostWrapper";

/** The door to WeChat. */
export class VEXO_SDK_WX extends HostWrapper {
  /** What WeChat gives to a game that runs in it. */
  wx: object | null = null;

  override onInit(): void {
    this.wx = globalThis.wx ?? null;
  }

  onShare(onDone: () => void): void {
    this.grant("非目标渠道或无分享接口", onDone);
  }

  onReport(_event: string, _parameters?: object): void {}
}

export const vexo_wx = new VEXO_SDK_WX();
globalThis.vexo_wx = vexo_wx;
