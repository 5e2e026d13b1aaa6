import { Component } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { MathUtils } from "../../framework/utils/MathUtils";
import { BossEntrance } from "../bosses/BossEntrance";

/** How much paler each weapon gets with every other one that the hero carries. */
const PALING = 0.06;
/** What is left of them while he fights a boss, and when he has fallen; and how fast that changes, in shares a second. */
const IN_THE_RING = 0.75;
const FALLEN = 0.06;
const HASTE = 2.5;

/**
 * The hero's weapons and companions step back behind him and whatever threatens him: the more there are of them, the paler
 * each of them is. They hardly show while a boss makes his entrance, and fall silent with the hero.
 */
export class Modesty extends Component {
  /** How much of them is to be seen. */
  static seen = 1;

  override onDisable(): void {
    Modesty.seen = 1;
  }

  override update(dt: number): void {
    Modesty.seen = MathUtils.approach(Modesty.seen, this.goal, HASTE * dt);
  }

  private get goal(): number {
    if (Data.PlayerCurrHp <= 0) return FALLEN;
    const amongOthers = 1 - PALING * Math.max(0, Data.WeaponIdArr.length - 1);
    return Math.min(amongOthers, BossEntrance.weaponsSeen, Data.isLimitMoveRect ? IN_THE_RING : 1);
  }
}
