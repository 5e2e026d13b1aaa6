/** Constants of the trial's backpack, and how far the techniques of its items have come. */
export const ConfigUtils_BP_Kelm = {
  /** So many shelves in a row may lack a free piece of grid. */
  GetFreeGridTimeInterval: 6,

  gongfaEquipArr: [] as readonly number[],
  /** Tiers of the techniques, at the same places. */
  gongfaLvArr: [] as readonly number[],

  /** All techniques rise together, every four layers. */
  initGongfaLvArr(types: readonly number[], layer: number): void {
    ConfigUtils_BP_Kelm.gongfaEquipArr = types;
    ConfigUtils_BP_Kelm.gongfaLvArr = types.map(() => Math.floor((layer - 1) / 4));
  },
};
