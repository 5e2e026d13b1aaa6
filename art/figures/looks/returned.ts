import type { Figure } from "../figure";
import { dressedAnew } from "../recolored";
import { bearChief, bearDemon, tigerLord } from "./beast-lords";
import { angler, ghostBride } from "./chapter-masters";
import { corpseKing } from "./corpse-king";
import { elder } from "./elder";
import { ironGeneral } from "./iron-general";
import { abbot, hermit } from "./masters";
import { mountainKing } from "./mountain-king";
import { wanderer } from "./wanderer";
import { windDemon } from "./wind-demon";
import { wolfKing } from "./wolf-king";
import { youngWolf } from "./young-wolf";

/** The light in which they are seen. */
const style = { rim: 6, rimColor: "#b98cff" };

const again = (figure: Figure, dye: Parameters<typeof dressedAnew>[1]): Figure => ({
  ...dressedAnew(figure, dye),
  style: { ...figure.style, ...style },
});

/** Bosses who come back for their revenge, as they look then; by number of their prefab. */
export const returned: Readonly<Record<number, Figure>> = {
  101: again(mountainKing, { turn: 200 }),
  106: again(wolfKing, { turn: 150, fur: [0.4, 0.3] }),
  107: again(corpseKing, { turn: 120 }),
  108: again(windDemon, { turn: 180 }),
  201: again(ironGeneral, { turn: 210 }),
  301: again(wanderer, { turn: 150 }),
  302: again(elder, { turn: 150 }),
  303: again(hermit, { turn: 180 }),
  304: again(youngWolf, { turn: 150, fur: [0.4, 0.3] }),
  305: again(tigerLord, { turn: 200, fur: [0.2, 0.55] }),
  306: again(abbot, { turn: 220 }),
  307: again(bearChief, { turn: 200, fur: [0.4, 0.5] }),
  308: again(bearDemon, { turn: 150, fur: [0.4, 0.3] }),
  401: again(angler, { turn: 150 }),
  402: again(ghostBride, { turn: 280 }),
};
