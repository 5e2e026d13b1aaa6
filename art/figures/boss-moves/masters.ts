import type { Move } from "../figure";
import { leaning, stride } from "../lords";
import { kingMoves } from "./mountain-king";

/** The king's own blows for whoever has an arm and a weapon: without what only he wears, and the weapon stays in his hand. */
function plainly({ looks: _, ...move }: Move): Move {
  return {
    ...move,
    keys: move.keys.map(([at, stance, ...ease]) => [
      at,
      Object.fromEntries(Object.entries(stance).filter(([joint]) => !joint.startsWith("thrown"))),
      ...ease,
    ]),
    ...(move.under && { under: { ...move.under, parts: ["weapon", "armF"] } }),
  };
}

export const masterMoves = {
  xz: leaning(stride, 20),
  qs: plainly(kingMoves.qs),
  dj: plainly(kingMoves.dj),
  cz: plainly(kingMoves.cz),
  sf: plainly(kingMoves.sf),
  cx: plainly(kingMoves.cx),
  sw: plainly(kingMoves.sw),
} satisfies Record<string, Move>;
