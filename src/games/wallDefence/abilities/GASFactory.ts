import { SpareParts } from "../../../framework/abilities/SpareParts";

/** Abilities and effects of the wall defence that wait for their next use: every hit is one. */
export class GASFactory extends SpareParts {
  static readonly Instance = new GASFactory(1000);
}
