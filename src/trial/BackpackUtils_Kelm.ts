import * as grid from "./grid";
import * as heroItems from "./items/heroItems";
import { ItemCompMap } from "./items/ItemCompMap";
import * as itemTypes from "./itemTypes";
import * as layerStart from "./layerStart";
import * as pack from "./pack";
import * as shelf from "./shelf";
import * as skillPool from "./skillPool";

/** The rules of the trial's backpack, which know no screen. */
export const BackpackUtils_Kelm = {
  ...itemTypes,
  ...grid,
  ...pack,
  ...shelf,
  ...skillPool,
  ...heroItems,
  ...layerStart,
  ItemCompMap,
};

/** Weapons make themselves known when they are loaded. */
import.meta.glob("./weapons/**/*.ts", { eager: true });
