import { RedPointDesc_Kelm as Dot, MainUIViewId_Kelm as View } from "../data/Enums_Kelm";
import { WeaponType_Kelm as Weapon } from "../data/skills/skillIds";

/**
 * Pages that are still to be built. The player may look at them as soon as they would open, and reads what he will find
 * there; no card and no guide leads him to them.
 */
export const upcomingPages: ReadonlySet<View> = new Set([View.SubMode]);

/** Buttons that are still to be built: no dot calls the player to their page. */
export const upcomingButtons: ReadonlySet<Dot> = new Set([Dot.Btn_timeLimitedActivity]);

/** Techniques that only the activity brings: nobody hears of them before it has its button. */
export const upcomingTechniques: ReadonlySet<number> = new Set(
  upcomingButtons.has(Dot.Btn_timeLimitedActivity)
    ? [Weapon.EighteenDragonPalms, Weapon.GoldenToadWaterGun, Weapon.CurvedBowShootsMoon]
    : [],
);
