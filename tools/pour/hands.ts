import { type Machine, MOUTH } from "../../src/games/pourBullet/Machine";
import { Gate, Weapon } from "../../src/games/pourBullet/pieces";

/** Where a player wants to have the jaw now. */
type Hand = (machine: Machine, seconds: number) => number;

/** Seconds in which the simple hand goes there and back, and how far aside. */
const SWAY = { seconds: 6, reach: 268 };

/** Above what somebody who knows a course pours; a gate that moves is followed. */
const aims: readonly (number | "moving")[] = [
  0,
  -200,
  "moving",
  0,
  -60,
  -50,
  0,
  0,
  200,
  0,
  0,
  "moving",
  -200,
  200,
  0,
  -200,
  "moving",
  "moving",
  0,
  "moving",
];

/** Bullets fall where the gate will be. */
function follow(machine: Machine): number {
  const gate = machine.pieces.find((piece) => piece instanceof Gate && piece.isMoving);
  if (!gate) return 0;
  const { x, y, velocity } = gate.body;
  return x + velocity.x * 0.8 * Math.sqrt((2 * (MOUTH - y)) / 640);
}

/** Fetches the gatling first, and then stays where most comes of a bullet. */
const careful =
  (level: number): Hand =>
  (machine) => {
    const gatling = machine.pieces.find((piece) => piece instanceof Weapon && !piece.isGone);
    if (gatling) return gatling.row.x;
    const aim = aims[level] ?? 0;
    return aim === "moving" ? follow(machine) : aim;
  };

/** Sways from one side to the other, and never looks. */
const simple: Hand = (_, seconds) => {
  const share = (seconds / SWAY.seconds) % 1;
  return SWAY.reach * (share < 0.5 ? 4 * share - 1 : 3 - 4 * share);
};

export const hands = { careful, simple: () => simple } satisfies Record<string, (level: number) => Hand>;
export type HandName = keyof typeof hands;
