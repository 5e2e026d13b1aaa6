import type { ClassOf, Vec2 } from "#engine";
import { layTelegraph, type Telegraph } from "../../enemies/bullets/Telegraph";
import { strikeHero } from "../../hero/strikeHero";
import { BaseBossSkill4_Kelm } from "../BaseBossSkill4_Kelm";
import { BossSkill4State as State } from "../BossSkill4State";

/** A blow on a marked place: the mark fills while he raises his arm, and whoever stands on it then is hit. */
export abstract class TelegraphSkill<T extends Telegraph> extends BaseBossSkill4_Kelm {
  protected tips: T | null = null;

  protected abstract readonly tipsClass: ClassOf<T>;
  /** Gives a new mark its size. */
  protected abstract initTips(tips: T, strike: (isHit: boolean) => void): void;

  override onRecovery(): void {
    super.onRecovery();
    this.tips?.onRecovery();
    this.tips = null;
  }

  protected onStateLogic(state: State, _dt: number): void {
    this.enemyTs.onSetMovementState(state === State.End);
    if (state === State.Release) this.resolve();
    if (state !== State.Start) return;
    if (!this.tips) this.lay();
    this.tips?.updateFillRange(this.announced);
  }

  protected placeOfTips(): Readonly<Vec2> {
    return this.node;
  }

  protected resolve(): void {
    const { tips } = this;
    this.tips = null;
    tips?.doActionFuncOnce();
  }

  private lay(): void {
    this.tips = layTelegraph(this.bulletKeyPath, this.tipsClass, this.placeOfTips());
    if (this.tips) this.initTips(this.tips, this.strike);
  }

  private readonly strike = (isHit: boolean): void => {
    if (isHit) strikeHero(this.node, true, this.blow);
  };
}
