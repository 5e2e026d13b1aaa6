import { WeaponType_Kelm } from "../skills/skillIds";

/** A look of the hero. */
export interface PlayerSkinData {
  id: number;
  name: string;
  /** Special weapons that this skin may carry into battle. */
  specialWeaponArr: readonly WeaponType_Kelm[];
  /** Not on offer, and never put on by the game itself. */
  isHiding: boolean;
  path: string;
  /** −1 mirrors the figure. */
  scaleX: number;
  skinItemPosiY: number;
  /** Height of the health bar above the hero. */
  hpBarOffset: number;
}

export const ConfigArr_PlayerSkinData: readonly PlayerSkinData[] = [
  {
    id: 0,
    name: "鸠摩智",
    specialWeaponArr: [WeaponType_Kelm.Special_LangYa, WeaponType_Kelm.Special_SharkExplosion],
    isHiding: false,
    path: "load/playerSkin/000/jiumozhi",
    scaleX: 1,
    skinItemPosiY: -125,
    hpBarOffset: 280,
  },
  {
    id: 1,
    name: "铁拳侠",
    specialWeaponArr: [],
    isHiding: false,
    path: "load/playerSkin/001/tiequanxia",
    scaleX: -1,
    skinItemPosiY: -125,
    hpBarOffset: 300,
  },
  {
    id: 2,
    name: "猫悟空",
    specialWeaponArr: [],
    isHiding: false,
    path: "load/playerSkin/002/sunwukong",
    scaleX: 1,
    skinItemPosiY: -125,
    hpBarOffset: 300,
  },
];
