import { HostWrapper } from "./HostWrapper";

/** The door to Kuaishou. */
export class VEXO_SDK_KS extends HostWrapper {
  addCommonUse(onDone: () => void): void {
    this.grant("设为常用成功", onDone);
  }
}

export const vexo_ks = new VEXO_SDK_KS();
globalThis.vexo_ks = vexo_ks;
