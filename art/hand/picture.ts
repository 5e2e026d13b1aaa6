import type { Clips, SkeletonSource } from "../../src/engine/assets/art";

/**
 * A drawing on its way into an atlas. Its canvas is `width` × `height` units, as large as the game shows it at design
 * size; what is cut off around the drawing is remembered, so joints and anchors stay where they were drawn.
 */
export interface Picture {
  /** What stands inside the <svg> element. */
  svg: string;
  width: number;
  height: number;
  /** The drawing's coordinate at the canvas's upper left corner; 0, 0 when left out. */
  left?: number;
  top?: number;
  /** Pixels a unit. A screen that is 1,080 wide shows 1.5 a design pixel; things of the arena are seen at less than half. */
  density?: number;
  /** For a picture that stretches in nine parts: the widths of its left, top, right and bottom edge. */
  edges?: readonly [number, number, number, number];
  /** Pictures with the same word share their atlases, and are loaded together; the bundle's own when left out. */
  atlas?: string;
}

/**
 * What a file `name.art.ts` in a bundle exports by default: pictures, clips and skeletons by their path, measured from
 * the file's folder. A file `name.svg` beside it is a picture as it stands.
 */
export interface Art {
  pictures?: Record<string, Picture>;
  clips?: Record<string, Clips>;
  skeletons?: Record<string, SkeletonSource>;
}
