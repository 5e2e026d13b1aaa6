import { RedPointDesc_Kelm as Dot } from "../data/Enums_Kelm";
import { WeaponType_Kelm as Weapon } from "../data/skills/skillIds";

/** Buttons that still lead nowhere: no dot, no card and no goal calls the player to them. */
export const upcomingButtons: ReadonlySet<Dot> = new Set<Dot>();

/** Techniques that only the activity brings: nobody hears of them before it has its button. */
export const upcomingTechniques: ReadonlySet<number> = new Set(
  upcomingButtons.has(Dot.Btn_timeLimitedActivity)
    ? [Weapon.EighteenDragonPalms, Weapon.GoldenToadWaterGun, Weapon.CurvedBowShootsMoon]
    : [],
);
