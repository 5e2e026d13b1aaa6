import type { UIMag as Panels } from "./UIMag";

declare global {
  var UIMag: Panels | undefined;
  /** Calls back after every so many touches, until it is stopped. */
  var ADS_CheckTouchTime_OnInit: ((every: number, callback: () => void) => void) | undefined;
  var ADS_CheckTouchTime_OnStop: (() => void) | undefined;
}
