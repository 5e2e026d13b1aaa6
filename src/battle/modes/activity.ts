import { type Mode, ordinary } from "./Mode";

/** A stage of a time-limited activity. */
export const activity: Mode = { ...ordinary };
