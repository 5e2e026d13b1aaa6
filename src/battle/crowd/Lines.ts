import { Vector2 } from "./Vector2";

/** Permits the velocities on its left. */
export interface Line {
  readonly point: Vector2;
  /** A unit vector. */
  readonly direction: Vector2;
}

/** A list of lines that is emptied and filled in every frame without making new ones. */
export class Lines {
  readonly all: Line[] = [];
  count = 0;
  /** Nothing faster is permitted. */
  maxSpeed = 0;

  clear(): void {
    this.count = 0;
  }

  /** The next line, to be filled in by the caller. */
  add(): Line {
    let line = this.all[this.count];
    if (!line) {
      line = { point: new Vector2(), direction: new Vector2() };
      this.all.push(line);
    }
    this.count++;
    return line;
  }
}

export const permits = ({ point, direction }: Line, velocity: Readonly<Vector2>): boolean =>
  direction.x * (point.y - velocity.y) <= direction.y * (point.x - velocity.x);

/** How far a velocity lies on the wrong side of a line; negative on the right one. */
export const violation = ({ point, direction }: Line, velocity: Readonly<Vector2>): number =>
  direction.x * (point.y - velocity.y) - direction.y * (point.x - velocity.x);
