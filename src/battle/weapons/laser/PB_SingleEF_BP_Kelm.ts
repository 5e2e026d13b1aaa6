import { Component, type Node } from "#engine";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { NodePoolManager } from "../../../framework/pools/NodePoolManager";

/** An effect that several beams share, such as the light where they leave; it is there for as long as one of them uses it. */
export class PB_SingleEF_BP_Kelm extends Component {
  preKey = "";
  refCount = 0;
  /** Keeps the effect where it belongs, in a pause too. */
  updateLogic: ((dt: number, node: Node) => void) | null = null;
  recoveryCB: (() => void) | null = null;

  override onLoad(): void {
    this.node.on(Config.e_OnExitBattleRoundRecoveryGameObjNode, this.onRecovery, this);
  }

  override onDestroy(): void {
    this.node.off(Config.e_OnExitBattleRoundRecoveryGameObjNode, this.onRecovery, this);
  }

  /** Whoever starts it is its first user. */
  onInit(preKey: string, updateLogic: (dt: number, node: Node) => void, recoveryCB: () => void): void {
    this.preKey = preKey;
    this.updateLogic = updateLogic;
    this.recoveryCB = recoveryCB;
    this.refCount = 1;
  }

  override update(dt: number): void {
    this.updateLogic?.(dt, this.node);
  }

  addRef(): void {
    this.refCount++;
  }

  /** True when nobody uses it any more. */
  decRef(): boolean {
    this.refCount--;
    if (this.refCount === 0) this.onRecovery();
    return this.refCount === 0;
  }

  onRecovery(): void {
    const { preKey, recoveryCB } = this;
    this.recoveryCB = null;
    recoveryCB?.();
    if (!preKey) return;
    this.preKey = "";
    this.updateLogic = null;
    NodePoolManager.getInstance().recoveryNode(preKey, this.node);
  }
}
