import { SkilledBoss } from "./SkilledBoss";
import type { SteppedAttack } from "./SteppedSkill";

/** A boss who does one thing after the other, and knows each of them by heart. */
export abstract class SteppedBoss extends SkilledBoss<SteppedAttack> {}
