import type { Sprite } from "#engine";
import { GroundMark } from "./GroundMark";

/** Half a disc, before whoever lays it. It fills from one side to the other. */
export class HalfMark extends GroundMark {
  sector!: Sprite;

  override set progress(share: number) {
    this.sector.fillRange = Math.max(0, Math.min(1, share)) / 2;
  }

  override covers(worldX: number, worldY: number, radius: number): boolean {
    const { x } = this.node.toLocal(worldX, worldY);
    return x > -radius / this.node.scaleX && super.covers(worldX, worldY, radius);
  }
}
