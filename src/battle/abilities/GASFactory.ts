import { SpareParts } from "../../framework/abilities/SpareParts";

/** Abilities and effects of the battles that wait for their next use. */
export class GASFactory extends SpareParts {
  static readonly Instance = new GASFactory(10);
}
