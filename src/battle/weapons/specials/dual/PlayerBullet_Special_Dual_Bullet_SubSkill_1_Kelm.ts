import { Config_Kelm as Config } from "../../../../data/Config_Kelm";
import { AudioMag } from "../../../../framework/audio/AudioMag";
import { CloneArt, type Step } from "./CloneArt";

const first: readonly Step[] = [
  { type: "charge", seconds: 1.12, clip: "fenshen-hengsao" },
  { type: "fire", seconds: 0 },
  { type: "after", seconds: 0.4 },
];
const second: readonly Step[] = [
  { type: "charge", seconds: 0.8, clip: "fenshen-hengsao2" },
  { type: "fire", seconds: 0 },
  { type: "after", seconds: 0.4 },
];

/** Sweeps his staff round himself, and sometimes once more and wider. */
export class PlayerBullet_Special_Dual_Bullet_SubSkill_1_Kelm extends CloneArt {
  readonly aimOffset = { x: 100, y: 50 };

  private get isSecond(): boolean {
    return this.steps.length > first.length;
  }

  override reset(): void {
    this.steps = [...first];
  }

  override onFire(): void {
    const { clone, isSecond } = this;
    clone.sharpen(0, true);
    if (isSecond) clone.sharpen(1, true);
    clone.blows.play(isSecond ? "sweepWide" : "sweep");
    AudioMag.getInstance().playSound_intervalLimit(Config.SEF_SummonSword_Attack_2, 100);
  }

  /** It has hurt whoever was there in that moment. */
  override onEnd(): void {
    const { clone, isSecond } = this;
    clone.sharpen(0, false);
    clone.sharpen(1, false);
    if (!isSecond && Math.random() < clone.attr.skill1SecondProb) this.steps.push(...second);
  }
}
