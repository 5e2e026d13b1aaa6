import type { Vec2 } from "#engine";
import { GamingData_Kelm } from "../../data/GamingData_Kelm";

/** Remembers where the hero went last, for weapons that fire ahead of him while he stands. */
export class HeroDirection {
  readonly direction: Vec2 = { x: 1, y: 0 };

  follow(): void {
    const { x, y } = GamingData_Kelm.PlayerMoveDir;
    if (x === 0 && y === 0) return;
    this.direction.x = x;
    this.direction.y = y;
  }
}
