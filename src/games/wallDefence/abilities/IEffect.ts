import { Effect } from "../../../framework/abilities/Effect";
import type { IGASComponent } from "./IGASComponent";

/** Something that is done to somebody at the wall; as often as it is done, there is one more of it. */
export abstract class IEffect<Args extends unknown[] = []> extends Effect<Args> {
  declare gasCom: IGASComponent;
  /** It acts on him. */
  __conditionEnable = false;
  /** It is over, or somebody who heard of it in time has turned it away. */
  __conditionRemove = false;
}
