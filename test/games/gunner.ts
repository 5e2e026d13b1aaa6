import type { Card } from "../../src/games/dragonSlayer/Config_Tarrix";
import { cardUp, deal } from "../../src/games/dragonSlayer/deal";
import { Gun } from "../../src/games/dragonSlayer/Gun";
import { SHIP, Slayer, WHIRL } from "../../src/games/dragonSlayer/Slayer";

export interface SlayerRun {
  end: "won" | "lost" | "late";
  seconds: number;
  guns: number;
  killed: number;
  /** Hit points that the head has left. */
  head: number;
}

const STEP = 1 / 60;
/** Seconds in which a player thinks again about where to stand. */
const THOUGHT = 0.5;
/** Pixels a second that his thumb can move the ship. */
const PACE = 500;

const strengthOf = ({ type, rank }: Card): number => {
  const gun = new Gun(type, rank, 0, 0, () => {});
  const speed = { 1: 1 / 0.9, 2: 1 / 2.2, 3: 1 / 0.7, 4: 2.5 }[type];
  return gun.damage * gun.bullet_num * speed * (type === 2 ? 0.7 : 1);
};

/** Plays as somebody who has understood the game: shoots at what falls soonest, and takes the stronger gun. No videos. */
export function playSlayer(level: number, limit = 600): SlayerRun {
  let end: SlayerRun["end"] = "late";
  const game = new Slayer(level, {
    onWon: () => {
      end = "won";
    },
    onTouched: () => {
      end = "lost";
    },
    onCards: () => {
      let cards = deal();
      while (
        game.freeUpgradeCount > 0 &&
        Math.max(...cards.map(({ rank }) => rank)) >= 3 &&
        cards.some(({ rank }) => rank < 5)
      ) {
        game.freeUpgradeCount--;
        cards = cardUp(cards);
      }
      const [best] = cards.sort((a, b) => strengthOf(b) - strengthOf(a));
      if (best) game.addWeapon(best.type, best.rank);
      game.isgamePause = false;
    },
  });
  let seconds = 0;
  let goal = 0;
  for (let think = 0; end === "late" && seconds < limit; seconds += STEP) {
    think -= STEP;
    if (think <= 0) {
      think = THOUGHT;
      goal = bestPlace(game);
    }
    const way = Math.max(-PACE * STEP, Math.min(PACE * STEP, goal - game.x));
    game.drag(way / 1.2);
    game.step(STEP);
  }
  const { killEnemycount: killed, guns, dragon } = game;
  return { end, seconds, guns: guns.length, killed, head: dragon.head.hp };
}

/** Straight above the ship, the lowest piece takes all bullets. He goes for the head when he can finish it in time. */
function bestPlace({ dragon, guns, x: here }: Slayer): number {
  const { head } = dragon;
  const strength = guns.reduce((sum, gun) => sum + strengthOf({ ...gun, weight: 0 }), 0);
  const timeLeft = (210 - head.currindex) * 0.38;
  const headX = head.x * WHIRL.scale + WHIRL.x;
  const isOpen = head.y < 0 && Math.abs(headX) < SHIP.reach + 60;
  if (isOpen && head.hp / strength < timeLeft) return headX;
  let best = here;
  let most = 0;
  for (let x = -SHIP.reach; x <= SHIP.reach; x += 20) {
    const inWay = [dragon.head, ...dragon.pieces]
      .filter((piece) => Math.abs(piece.x * WHIRL.scale + WHIRL.x - x) < 40)
      .sort((a, b) => a.y - b.y);
    const [target] = inWay;
    if (!target || target === dragon.head) continue;
    const worth = ((target.isbox ? 4 : 1) / target.hp) * (1 - Math.abs(x - here) / 1500);
    if (worth <= most) continue;
    most = worth;
    best = x;
  }
  return best;
}
