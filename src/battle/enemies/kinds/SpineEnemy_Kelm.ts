import type { Skeleton, TrackEntry } from "#engine";
import { EnemyAniState } from "../../../data/Enums_Kelm";
import * as look from "../../effects/figureLook";
import { BaseEnemy_Kelm } from "../BaseEnemy_Kelm";

const BAR_HEIGHT = 20;
const WALK = "xz";

/** What the names of the clips for these states contain. */
const keys: Partial<Record<EnemyAniState, string>> = {
  [EnemyAniState.Skill_QS]: "qs",
  [EnemyAniState.Skill_DJ]: "dj",
  [EnemyAniState.Run]: "cz",
  [EnemyAniState.Skill_SF]: "sf",
};

/** An enemy on a live skeleton: the bosses, and whoever else is seen from near. */
export class SpineEnemy_Kelm extends BaseEnemy_Kelm {
  spine!: Skeleton;
  protected currAniState: TrackEntry | null = null;

  onInitAniNameArr(): void {
    this.aniNameArr = this.spine.clips.map(({ name }) => name);
  }

  onResetRenderNode(): void {
    look.refresh(this.spine.node);
  }

  onRenderNodePlayHitAni(): void {
    look.flash(this.spine.node);
  }

  onRenderNodePlayDieAni(duration: number): void {
    look.turnToInk(this.spine.node, duration);
  }

  onPauseAni(): void {
    this.spine.isPaused = true;
  }

  onResumeAni(): void {
    this.spine.isPaused = false;
  }

  /** A clip that is on its way goes on, and whoever listens to it stays. */
  onChangeAni(state: EnemyAniState, loop = true, onEvent?: (trackTime: number) => void): number {
    const name = this.getAniNameByState(state);
    if (!this.isPlaying(name)) {
      this.currAniState = this.spine.play(name, loop);
      this.spine.onEvent = onEvent ? ({ time }) => onEvent(time) : null;
    }
    return this.currAniState?.length ?? 0;
  }

  onChangeAniByAniName(name: string, loop: boolean): void {
    const known = this.aniNameArr.includes(name) ? name : this.getAniNameByState(EnemyAniState.Walk);
    if (!this.isPlaying(known)) this.currAniState = this.spine.play(known, loop);
  }

  setAnimationSpeed(speed: number): void {
    this.spine.timeScale = speed;
  }

  onClearAniState(): void {
    this.currAniState = null;
  }

  onInitSizeData(): void {
    const { node } = this;
    this.size_width = Math.abs(node.scaleX * node.width);
    this.size_height = Math.abs(node.scaleY * node.height);
  }

  getAniNameByState(state: EnemyAniState): string {
    const key = keys[state];
    return key ? this.getAniNameByKey(key) : WALK;
  }

  /** The first clip with these letters in its name. */
  getAniNameByKey(key: string): string {
    return this.aniNameArr.find((name) => name.includes(key)) ?? WALK;
  }

  getHpBarPosY(): number {
    return this.size_height + BAR_HEIGHT;
  }

  private isPlaying(name: string): boolean {
    const entry = this.spine.current();
    return entry !== null && !entry.isOver && entry.name === name;
  }
}
