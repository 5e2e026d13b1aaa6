import type { Sprite } from "#engine";
import { GroundMark } from "./GroundMark";

/** Half a disc, before whoever lays it. It fills from one side to the other. */
export class HalfMark extends GroundMark {
  sector!: Sprite;

  override set progress(share: number) {
    this.sector.fillRange = Math.max(0, Math.min(1, share)) / 2;
  }

  override depthAt(worldX: number, worldY: number, radius: number): number {
    const { x } = this.node.toLocal(worldX, worldY);
    return Math.min(x * this.node.scaleX + radius, super.depthAt(worldX, worldY, radius));
  }
}
