import type { PlayerData_Kelm } from "../../../src/data/PlayerData_Kelm";
import type { Visit } from "../../menu/visit";

/** Something that the player may take once, or once in a while. */
export interface Offer {
  /** When it can be taken again. */
  again:
    | "at 04:00"
    | "at 04:00, for two weeks"
    | "at midnight"
    | "at midnight, for a week"
    | "at midnight, for two"
    | "next week"
    | "never";
  /** Brings the player so far that it would be his, unless he had it already. */
  earn?(player: PlayerData_Kelm): void;
  /** As the tap on its button does. */
  take(visit: Visit): void | Promise<void>;
}
