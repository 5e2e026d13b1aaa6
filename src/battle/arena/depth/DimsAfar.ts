import { Component, type Painter } from "#engine";
import { gloom } from "./gloom";

/** Of the ground's own darkness, which is paler than that of the crowd. */
const DEPTH = 0.5;

/** For what stands in the arena without being part of the fight: it loses its colours with the ground around it. */
export class DimsAfar extends Component {
  override paint(painter: Painter): void {
    gloom(this.node, painter, DEPTH);
  }
}
