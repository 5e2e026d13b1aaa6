import type { GroundMark } from "../enemies/bullets/GroundMark";
import { Lookout, MARKED } from "./Lookout";
import { Novice } from "./Novice";

/** Between these he lets a boss come and go. */
const [NEAR, FAR] = [130, 260];
/** A mark is twice as bad so far from its edge. */
const DEEP = 250;
/** So far from where a blow begins there is time to step aside. */
const SAFE = 1000;

/** Sees how far he has to go to leave a mark, and that nobody leaves one which still follows him: there only distance helps. */
class TrainedEye extends Lookout {
  protected override dangerOn(mark: GroundMark, x: number, y: number, radius: number): number {
    if (mark.isAiming) {
      const { worldX, worldY } = mark.node;
      return 2 * MARKED * Math.max(0, 1 - Math.hypot(x - worldX, y - worldY) / SAFE);
    }
    const depth = mark.depthAt(x, y, radius);
    return depth > 0 ? MARKED * (1 + depth / DEEP) : 0;
  }
}

/** Has fought bosses before: knows what their marks mean, and does not run into their arms. */
export class Veteran extends Novice {
  override readonly lookout = new TrainedEye();

  protected override approach(room: number): number {
    if (room > FAR) return 1;
    return room < NEAR ? -1 : 0;
  }
}
