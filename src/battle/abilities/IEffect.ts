import { Effect } from "../../framework/abilities/Effect";
import type { IGASComponent } from "./IGASComponent";

/** Something that is done to somebody in a battle. */
export abstract class IEffect<Args extends unknown[] = []> extends Effect<Args> {
  declare gasCom: IGASComponent;
}
