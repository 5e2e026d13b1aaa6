import type { Spec } from "#engine";
import { RedPointDesc_Kelm as Dot } from "../../../src/data/Enums_Kelm";
import type { Entrance } from "../../../src/menu/entrances/Entrance";
import { ShowThePassDiaBtn_Kelm } from "../../../src/rewards/pass/ShowThePassDiaBtn_Kelm";
import { QuestsBtn_Kelm } from "../../../src/rewards/quests/QuestsBtn_Kelm";
import { Tick } from "./Tick";

/** A way out of the menu's first page. */
export interface Way {
  name: string;
  text: string;
  icon: string;
  /** What moves on the icon. */
  Sign?: () => Spec;
  dot?: Dot;
  /** What it does, and the rule by which it comes and goes. */
  button: new () => Entrance;
}

/** All ways out of the menu's first page besides the battle, from top to bottom in their groups. */
export const entrances: Readonly<Record<"daily" | "gifts" | "left" | "right", readonly Way[]>> = {
  /** On the scroll for what comes back every day. */
  daily: [
    {
      name: "btn_quests",
      text: "任务",
      icon: "entries/quests",
      Sign: Tick,
      dot: Dot.Btn_DailyQuest,
      button: QuestsBtn_Kelm,
    },
  ],
  /** On the scroll for what is given. */
  gifts: [
    {
      name: "btn_thePass",
      text: "通行证",
      icon: "entries/pass",
      dot: Dot.Btn_ThePass,
      button: ShowThePassDiaBtn_Kelm,
    },
  ],
  /** Seldom needed: small, beside the start button. */
  left: [],
  right: [],
};

/** Who passes by in the landscape, each so far from one of its sides. */
export const visitors: readonly (Way & { left?: number; right?: number })[] = [];
