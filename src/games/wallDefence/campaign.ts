import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { platform } from "../../framework/platform/platform";

/** The wave with which a short run ends. */
export const LAST_WAVE = 5;

/** Whoever comes from an advertisement for the wall defence plays a short run. */
export const isShortRun = (): boolean => platform.launchParameter(Config.BuyUserSign) === Config.BuyUserValue;
