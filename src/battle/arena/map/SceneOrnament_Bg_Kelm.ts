import { Component, type Node, type Vec2 } from "#engine";

/** Sent by a tile of the ground when it has gone to another place. */
export const TILE_MOVED = "tile-moved";

/** Something flat on the ground. It is drawn in a layer above all tiles, and goes where its own tile goes. */
export class SceneOrnament_Bg_Kelm extends Component {
  targetTile!: Node;
  /** Its place on the tile. */
  offsetPos: Vec2 = { x: 0, y: 0 };

  override onEnable(): void {
    this.targetTile.on(TILE_MOVED, this.refreshPos, this);
    this.refreshPos();
  }

  override onDisable(): void {
    this.targetTile.off(TILE_MOVED, this.refreshPos, this);
  }

  refreshPos(): void {
    const { x, y } = this.targetTile;
    this.node.setPosition(x + this.offsetPos.x, y + this.offsetPos.y);
  }
}
