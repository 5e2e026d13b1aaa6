/** Constants of the trial's backpack, and how far the techniques of its items have come. */
export const ConfigUtils_BP_Kelm = {
  /** So many shelves in a row may lack a free piece of grid. */
  GetFreeGridTimeInterval: 6,

  /** Speed of what the weapons send out, in pixels a second. */
  BulletMoveSpeed_201: 2000,
  BulletMoveSpeed_202_2: 3000,
  BulletMoveSpeed_203: 2000,
  BulletMoveSpeed_204_2: 1200,
  BulletMoveSpeed_205: 2000,
  BulletMoveSpeed_206: 2000,
  BulletMoveSpeed_207: 1400,
  /** How often the lightning of the hammer jumps on. */
  BulletBounce_202_2: 5,

  gongfaEquipArr: [] as readonly number[],
  /** Tiers of the techniques, at the same places. */
  gongfaLvArr: [] as readonly number[],

  /** All techniques rise together, every four layers. */
  initGongfaLvArr(types: readonly number[], layer: number): void {
    ConfigUtils_BP_Kelm.gongfaEquipArr = types;
    ConfigUtils_BP_Kelm.gongfaLvArr = types.map(() => Math.floor((layer - 1) / 4));
  },
};
