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
