import { CLIP_FINISHED, type ClipPlayer, Component } from "#engine";
import { NodePoolManager } from "../../framework/pools/NodePoolManager";

/** An effect whose clip plays once; then it goes back to its pool. */
export class AniEffectNode_Kelm extends Component {
  anim!: ClipPlayer;
  preKey = "";

  override onLoad(): void {
    this.anim.node.on(CLIP_FINISHED, this.onRecovery, this);
  }

  onInit(key: string): void {
    this.preKey = key;
    this.anim.play();
  }

  onRecovery(): void {
    NodePoolManager.getInstance().recoveryNode(this.preKey, this.node);
  }
}
