import { RedPointDesc_Kelm as Dot, MainUIViewId_Kelm as View } from "../data/Enums_Kelm";

/**
 * Pages that are still to be built. The player may look at them as soon as they would open, and reads what he will find
 * there; no card and no guide leads him to them.
 */
export const upcomingPages: ReadonlySet<View> = new Set([View.SubMode]);

/** Buttons that are still to be built: no dot calls the player to their page. */
export const upcomingButtons: ReadonlySet<Dot> = new Set([Dot.Btn_WestSwim, Dot.Btn_timeLimitedActivity]);
