import type { Attack } from "./Attack";

/** What a skill is doing; the last three are the steps of an attack. */
export enum BossSkill4State {
  /** Its bullets are on the way. */
  Prepare = -3,
  Cooldown = -2,
  /** Waits for the hero to be where it can reach him. */
  Idle = -1,
  /** Announces itself. */
  Start = 0,
  Release = 1,
  End = 3,
}

/** A part of an attack: what he plays, and for how many seconds. Steps with the same clip go on with it. */
export interface BossStep {
  state: BossSkill4State;
  name: string;
  duration: number;
  speed?: number;
  isLoop?: boolean;
  /** His aim no longer follows the hero: now one can step aside. */
  isLocked?: boolean;
  /** High above: only his shadow is seen, and goes with the mark on which he will land. */
  isAloft?: boolean;
  /** Out of breath: he stands there and sees stars, and now it is the hero's turn. */
  isWeary?: boolean;
  /** If the fence stops his rush, he plays this, and is out of breath until the step is over. */
  bump?: string;
}

export interface BossSkillEntry extends Attack {
  /** For so many seconds before it he walks away from a hero who stands too near. */
  runUp?: number;
  anims: readonly BossStep[];
}
