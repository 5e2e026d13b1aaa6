import { Ability } from "../../../framework/abilities/Ability";
import type { IGASComponent } from "./IGASComponent";

/** A behaviour of somebody at the wall. */
export abstract class IAbility extends Ability {
  declare gasCom: IGASComponent;
}
