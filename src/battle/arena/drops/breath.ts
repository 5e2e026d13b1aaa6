import { frame } from "#engine";

/** Radians a second. */
const SPEED = 3.2;
/** Neighbours breathe one after the other: radians a pixel between them. */
const LAG = 0.006;
/** By which share of their height. */
const DEPTH = 0.06;

/** Things that lie on the ground grow and shrink a little: by how much now at this place. */
export const breathAt = (x: number, y: number): number => Math.sin(frame.time * SPEED + (x + y) * LAG) * DEPTH;
