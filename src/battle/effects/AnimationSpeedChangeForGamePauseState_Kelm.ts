import { ClipPlayer, type ClipState, Component } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";

/** Lets the clip of its node stand still as long as the battle does. */
export class AnimationSpeedChangeForGamePauseState_Kelm extends Component {
  declare private anim: ClipPlayer | null;
  private lastGamePauseState = false;
  /** The clip that was stopped, and how fast it was. */
  private laseAniState: ClipState | null = null;
  private lastAnimSpeed = 1;

  override onLoad(): void {
    this.anim = this.node.getComponent(ClipPlayer);
  }

  override onEnable(): void {
    this.lastGamePauseState = Data.isGamePause;
  }

  override update(): void {
    if (Data.isGamePause === this.lastGamePauseState) return;
    this.lastGamePauseState = Data.isGamePause;
    if (Data.isGamePause) this.freeze();
    else this.goOn();
  }

  private freeze(): void {
    const clip = this.anim?.current ?? null;
    this.laseAniState = clip;
    if (!clip) return;
    this.lastAnimSpeed = clip.speed;
    clip.speed = 0;
  }

  private goOn(): void {
    if (this.laseAniState) this.laseAniState.speed = this.lastAnimSpeed;
    this.laseAniState = null;
  }
}
