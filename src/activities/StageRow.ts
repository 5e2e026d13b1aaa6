import { Component } from "#engine";
import type { StageButton } from "./StageButton";

/** A stretch of the road with its stages, in the order in which they are played. */
export class StageRow extends Component {
  stages!: readonly StageButton[];
}
