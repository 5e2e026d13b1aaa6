import { HERO, Runner } from "../../src/games/bladeRunner/Runner";

export interface BladeRun {
  hasWon: boolean;
  seconds: number;
  blades: number;
  health: number;
  waves: number;
}

const STEP = 1 / 60;
/** Pixels a second that his thumb can move the runner. */
const PACE = 700;

/** Plays as somebody who goes for whoever is lowest, and who reads the gates or takes always the left one. */
export function playRunner(reads = true): BladeRun {
  let hasWon: boolean | null = null;
  const run = new Runner(720, 1280, {
    onEnd: (won) => {
      hasWon = won;
    },
  });
  while (hasWon === null && run.ALLTime < 300) {
    const goal = aim(run, reads);
    run.drag(Math.max(-PACE * STEP, Math.min(PACE * STEP, goal - run.x)));
    run.step(STEP);
  }
  const { ALLTime: seconds, swordNumber: blades, health, curWave: waves } = run;
  return { hasWon: hasWon === true, seconds, blades, health, waves };
}

function aim({ comers, x, swordNumber }: Runner, reads: boolean): number {
  const ahead = comers
    .filter(({ kind, y }) => kind !== "boss" && y > HERO.y - 120 && y < HERO.y + 600)
    .sort((a, b) => a.y + Math.abs(a.x - x) / 2 - (b.y + Math.abs(b.x - x) / 2));
  const next = ahead.find(({ kind }) => kind === "carrier") ?? ahead[0];
  const gates = comers.filter(({ gate, y }) => gate && y < (next?.y ?? 0) + 100);
  if (gates.length === 0) return next?.x ?? 0;
  const isRightBetter = gates.some(
    ({ gate }) => gate?.label === "攻速x10" || (gate?.label === "刀数÷0.1" && swordNumber > 10),
  );
  return reads && isRightBetter ? 160 : -160;
}
