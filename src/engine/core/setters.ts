import type { Node } from "./node";

type Movable = Partial<Pick<Node, "x" | "y" | "angle" | "scale" | "scaleX" | "scaleY" | "opacity">>;
type Setter = (target: Movable, value: number) => void;

/** What moves most often. Browsers set a field that is named in the code much faster than one whose name they are given. */
const known: Partial<Record<string, Setter>> = {
  x: (target, value) => {
    target.x = value;
  },
  y: (target, value) => {
    target.y = value;
  },
  angle: (target, value) => {
    target.angle = value;
  },
  scale: (target, value) => {
    target.scale = value;
  },
  scaleX: (target, value) => {
    target.scaleX = value;
  },
  scaleY: (target, value) => {
    target.scaleY = value;
  },
  opacity: (target, value) => {
    target.opacity = value;
  },
};

/** Puts a number into the field of that name. */
export const setterOf = (field: string): Setter =>
  known[field] ??
  ((target, value) => {
    (target as Record<string, number>)[field] = value;
  });
