import { assets, Component, drawWhole, frame, type Painter, SpriteFrame } from "#engine";

/** Place, size, and by how many radians each flame is behind the first. */
const flames = [
  [-62, 14, 0.6, 0],
  [52, 20, 0.68, 3],
  [-8, 8, 0.92, 1],
  [-42, -22, 0.56, 4],
  [38, -26, 0.64, 2],
] as const;
/** Share of its height at which a flame stands on the ground. */
const FOOT = 0.07;
/** Radians a second, and by which share flames grow and shrink. */
const FLICKER = 14;
const RESTLESSNESS = 0.17;

/** What burns on the ground: there may be dozens of these fires, so the flames of each need no nodes. */
export class Flames extends Component {
  private flame: SpriteFrame | null = null;
  private readonly edges = { left: 0, right: 0, bottom: 0, top: 0 };

  override onLoad(): void {
    this.flame = assets.find("load/prefab/playerBullet/flame", SpriteFrame);
  }

  override paint(painter: Painter): void {
    const { flame, edges, node } = this;
    if (!flame) return;
    painter.use(flame.texture);
    const time = frame.time * FLICKER + node.worldX;
    for (let i = 0; i < flames.length; i++) {
      const [x, y, size, lag] = flames[i] as (typeof flames)[number];
      const half = (flame.width * size) / 2;
      const height = flame.height * size * (1 + RESTLESSNESS * Math.sin(time - lag));
      edges.left = x - half;
      edges.right = x + half;
      edges.bottom = y - FOOT * height;
      edges.top = edges.bottom + height;
      drawWhole(painter, flame, edges);
    }
  }
}
