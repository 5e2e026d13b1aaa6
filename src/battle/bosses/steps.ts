import type { BossStep } from "./Attack";
import { BossSkill4State as State } from "./BossSkill4State";

type Step = (
  name: BossStep["name"],
  duration: number,
  more?: Omit<BossStep, "state" | "name" | "duration">,
) => BossStep;

const step =
  (state: State): Step =>
  (name, duration, more) => ({ state, name, duration, ...more });

/** He announces a blow; it falls; he recovers. */
export const start = step(State.Start);
export const release = step(State.Release);
export const end = step(State.End);

/** The hero's turn. */
export const weary = (duration: number): BossStep => end("dj", duration, { isLoop: true, isWeary: true });
