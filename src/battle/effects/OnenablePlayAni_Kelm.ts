import { type ClipPlayer, Component, type Skeleton } from "#engine";

/** Begins its figure and its clip anew whenever it is taken out of the pool. */
export class OnenablePlayAni_Kelm extends Component {
  spine: Skeleton | null = null;
  spineAniName = "animation";
  isSpineLoop = false;
  anim: ClipPlayer | null = null;

  override onEnable(): void {
    this.spine?.restart(this.spineAniName, this.isSpineLoop);
    this.anim?.play();
  }
}
