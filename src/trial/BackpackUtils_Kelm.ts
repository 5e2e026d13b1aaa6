import * as grid from "./grid";
import * as itemTypes from "./itemTypes";
import * as layerStart from "./layerStart";
import * as pack from "./pack";
import * as shelf from "./shelf";

/** The rules of the trial's backpack, which know no screen. */
export const BackpackUtils_Kelm = { ...itemTypes, ...grid, ...pack, ...shelf, ...layerStart };
