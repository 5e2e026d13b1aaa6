import { Component, type Skeleton } from "#engine";
import { NodePoolManager } from "../../framework/pools/NodePoolManager";

/** A figure that plays once and is gone after its time, even in a pause. */
export class EffectNode_Kelm extends Component {
  spine!: Skeleton;
  /** Seconds. */
  duration = 0.5;

  onInit(onEnd: () => void): void {
    this.spine.restart(this.spine.defaultClip, false);
    this.unscheduleAll();
    this.scheduleOnce(onEnd, this.duration);
  }

  onInitByNodePoolKey(key: string): void {
    this.onInit(() => this.onRecovery(key));
  }

  onRecovery(key: string): void {
    NodePoolManager.getInstance().recoveryNode(key, this.node);
  }
}
