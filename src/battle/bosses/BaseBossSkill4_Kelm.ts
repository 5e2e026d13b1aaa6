import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { EnemyAniState } from "../../data/Enums_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";
import { BaseEnemySkill_Kelm } from "../enemies/BaseEnemySkill_Kelm";
import { SpineEnemy_Kelm } from "../enemies/kinds/SpineEnemy_Kelm";
import { whenPooled } from "../whenPooled";
import { type BossSkillEntry, type BossStep, BossSkill4State as State } from "./BossSkill4State";

/** What is left of the cooldown when a skill is ready for the first time. */
const FIRST = 0.1;
/** Seconds that a player has from his call to the blow: whoever strikes sooner calls out while he still walks. */
const FAIR = 1;

/**
 * An attack that runs through a table of steps: he announces it, strikes, and recovers. Every skill counts its own cooldown;
 * only the boss's current one aims and attacks.
 */
export abstract class BaseBossSkill4_Kelm extends BaseEnemySkill_Kelm {
  protected bulletKeyPath = "";
  private entry: BossSkillEntry | null = null;
  private state = State.Prepare;
  /** Seconds in the state or step. */
  private timer = 0;
  private isResLoaded = false;
  private aniIndex = 0;
  /** Seconds for which he has announced the next blow, and until it falls. */
  private warned = 0;
  private warning = 1;
  private hasCalled = false;

  get isCooldown(): boolean {
    return this.state === State.Cooldown;
  }

  /** Seconds for which it has looked for the hero in vain. */
  get waited(): number {
    return this.state === State.Idle ? this.timer : 0;
  }

  /** He is about to use it, and wants room for it. */
  get isTakingRunUp(): boolean {
    return this.isCooldown && this.fireCoolDownTime - this.timer < this.runUp;
  }

  private get runUp(): number {
    return this.entry?.runUp ?? 0;
  }

  onInitAniData(entry: BossSkillEntry): void {
    this.entry = entry;
  }

  protected onInitWeapon(): void {
    this.timer = 0;
    this.state = State.Prepare;
    this.bulletKeyPath = Asset.APKMap_Obj_EnemyBullet.get(this.weaponData.bulletId) ?? "";
    const begin = (): void => {
      this.isResLoaded ||= this.isEquipped;
    };
    if (this.bulletKeyPath) void whenPooled(this.bulletKeyPath, begin);
    else begin();
  }

  onResetData(): void {
    this.aniIndex = 0;
    this.hasCalled = false;
    if (this.isResLoaded) this.onWalk();
    else this.onInitWeapon();
  }

  onUpdate(dt: number, isCurrent: boolean, distSqr: number): void {
    this.timer += dt;
    this.coolDown();
    if (!isCurrent) return;
    if (this.state === State.Cooldown) {
      if (this.isTimeToCall && this.onAim(dt, distSqr)) this.callOut();
    } else if (this.state === State.Idle) {
      if (this.onAim(dt, distSqr)) this.onTryChangeNextAni(0);
      else this.hasCalled = false;
    } else if (this.state >= State.Start) {
      if (this.aniIndex < 0) this.finish(dt);
      else this.tick(dt);
    }
  }

  /** Says whether to begin now. */
  protected abstract onAim(dt: number, distSqr: number): boolean;
  /** Called when a step begins, in every frame of it with the share that is over, and once at the very end. */
  protected abstract onStateLogic(state: State, dt: number, progress: number, duration: number): void;

  protected onWalk(): void {
    this.enter(State.Cooldown);
    this.enemyTs.onSetMovementState(true);
    this.enemyTs.onChangeAni(EnemyAniState.Walk, true);
    this.enemyTs.setAnimationSpeed(1);
  }

  /** Length of the next step of this kind. */
  protected getAniDurationByState(state: State): number {
    return this.steps.find((step, i) => i >= this.aniIndex && step.state === state)?.duration ?? 0;
  }

  /** How much of the announcement is over, which may have several steps: 0 in its very first moment. */
  protected get announced(): number {
    return this.warned / this.warning;
  }
  protected get secondsToBlow(): number {
    return this.warning - this.warned;
  }

  protected get step(): BossStep | null {
    return this.steps[this.aniIndex] ?? null;
  }

  /** What a blow of his does, by hand and from afar. */
  protected get blow(): number {
    return this.enemyTs.damagePoint * (this.entry?.force ?? 1);
  }
  protected get shot(): number {
    return this.enemyTs.damagePoint_range * (this.entry?.force ?? 1);
  }

  /** The fence was harder than he. */
  protected bump(): void {
    const { body, step } = this;
    if (!body || !step?.bump || body.isWeary) return;
    body.isWeary = true;
    body.thud?.play("thud");
    body.onChangeAniByAniName(step.bump, false);
  }

  private get steps(): readonly BossStep[] {
    return this.entry?.anims ?? [];
  }

  private enter(state: State): void {
    this.state = state;
    this.timer = 0;
  }

  private coolDown(): void {
    if (this.state === State.Prepare && this.isResLoaded) {
      this.onWalk();
      this.timer = this.fireCoolDownTime - FIRST;
    } else if (this.state === State.Cooldown && this.timer >= this.fireCoolDownTime) {
      this.enter(State.Idle);
    }
  }

  private tick(dt: number): void {
    const step = this.steps[this.aniIndex];
    this.warned += dt;
    if (!step || this.timer >= step.duration) this.onTryChangeNextAni(this.aniIndex + 1);
    else {
      if (step.isWeary) this.enemyTs.onSetMovementState(false);
      else this.onStateLogic(step.state, dt, this.timer / step.duration, step.duration);
    }
  }

  private onTryChangeNextAni(index: number): void {
    const step = this.steps[index];
    if (this.body) this.body.isWeary = step?.isWeary === true;
    if (!step) {
      this.enter(State.End);
      this.aniIndex = -1;
      return;
    }
    if (index === 0) this.beginAloud();
    if (step.state === State.Start && (index === 0 || this.state !== State.Start)) this.announce(index);
    this.aniIndex = index;
    this.enter(step.state);
    this.enemyTs.onChangeAniByAniName(step.name, step.isLoop ?? false);
    this.enemyTs.setAnimationSpeed(step.speed ?? 1);
    this.onStateLogic(step.state, 0, 0, step.duration);
    if (step.isWeary) this.enemyTs.onSetMovementState(false);
  }

  private announce(from: number): void {
    this.warned = 0;
    this.warning = this.warningFrom(from);
  }

  private warningFrom(first: number): number {
    let seconds = 0;
    for (let i = first; this.steps[i]?.state === State.Start; i++) seconds += this.steps[i]?.duration ?? 0;
    return seconds;
  }

  private get isTimeToCall(): boolean {
    return !this.hasCalled && this.fireCoolDownTime - this.timer < Math.max(this.runUp, FAIR - this.warningFrom(0));
  }

  private callOut(): void {
    this.hasCalled = true;
    if (this.entry?.shout) this.body?.voice?.call(this.entry.shout);
  }

  private beginAloud(): void {
    if (!this.hasCalled) this.callOut();
    this.hasCalled = false;
    if (this.entry?.sound) AudioMag.getInstance().playSound(this.entry.sound);
  }

  private finish(dt: number): void {
    this.onStateLogic(State.End, dt, 1, 0);
    this.onWalk();
    this.enemyTs.onChangeUsingSkill();
  }

  private get body(): SpineEnemy_Kelm | null {
    return this.enemyTs instanceof SpineEnemy_Kelm ? this.enemyTs : null;
  }
}
