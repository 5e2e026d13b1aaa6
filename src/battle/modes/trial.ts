import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { type Mode, ordinary } from "./Mode";

/** Class of the skill with which knives circle an enemy. */
const KNIFE_RING = 1;

/** A layer of the trial tower: waves against a hero who fights with what he has packed. */
export const trial: Mode = {
  ...ordinary,
  /** He heals twice as fast by himself. */
  shapeHero(hero) {
    hero.base_restoreLife *= 2;
  },
  specialWeapon: () => null,
  hasSkills: false,
  expOfLevel(level) {
    if (level < 1) return 0;
    if (level <= 5) return 30 * level - 10;
    if (level <= 9) return 100 * level - 400;
    return level < 20 ? 500 : 1000;
  },
  /** Not while he is shown how to pack. */
  canFall: () => !Data.isGuideBackpack,
  /** The wave begins again. */
  onRevive: () => Messages.onWaveChange.executeDelegates(Data.wave),

  enemySpeed: () => 1 + (Data.globalData_BP?.enemyMoveSpeedBonus ?? 0),
  allowsSkill: (classId) => classId !== KNIFE_RING,
  onKill: ({ exp }) => Data.onIncreaseExp(exp),
  hasWaves: true,
  hasDrops: false,

  hasGifts: false,
  hasTryOuts: false,
  isFilmed: false,
  reviveVideo: "14-试炼复活",
};
