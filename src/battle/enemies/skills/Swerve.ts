import type { Vec2 } from "#engine";
import { isShutOut } from "../../arena/isShutOut";
import type { BaseEnemy_Kelm } from "../BaseEnemy_Kelm";
import { companionOf, ROOM } from "./companion";

/** He begins to give way so far before the other, and is back on his own way so far behind him. */
const BEND = 700;

/** Leads a boss who rushes round the other boss of his round, and back to the way that he has shown. */
export class Swerve {
  /** How far he is to the left of that way. */
  aside = 0;
  /** On which side he passes the other: 1 is his left. */
  private side = 0;

  constructor(private readonly enemy: BaseEnemy_Kelm) {}

  begin(): void {
    this.aside = this.side = 0;
  }

  /** Called when he has gone on by so much along his way: to the side he never goes faster. */
  step({ x, y }: Readonly<Vec2>, gone: number): void {
    const { node } = this.enemy;
    const other = companionOf(node);
    if (!other) return;
    const [dx, dy] = [other.x - node.x, other.y - node.y];
    const ahead = dx * x + dy * y;
    if (Math.abs(ahead) >= BEND || (ahead < 0 && this.aside === 0)) return;
    // of the way, not of him
    const left = dy * x - dx * y + this.aside;
    this.side ||= chooseSide(other, left, { x: -y, y: x });
    const missing = Math.max(0, ROOM + this.side * left);
    const aside = this.side * missing * Math.cos((Math.PI / 2) * (ahead / BEND)) ** 2;
    const change = Math.max(-gone, Math.min(gone, aside - this.aside));
    this.aside += change;
    this.enemy.onResetPos({ x: node.x - y * change, y: node.y + x * change });
  }
}

/** The shorter way round him, unless the fence is there; 1 is to the left. */
function chooseSide({ x, y }: Readonly<Vec2>, left: number, toLeft: Readonly<Vec2>): number {
  const side = left > 0 ? -1 : 1;
  return isShutOut({ x: x + side * ROOM * toLeft.x, y: y + side * ROOM * toLeft.y }) ? -side : side;
}
