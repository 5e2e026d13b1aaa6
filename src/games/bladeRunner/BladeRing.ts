import { Component, type Node, type Sprite } from "#engine";

/** Blades that turn round whoever holds them: as many as are to be seen, evenly spread. */
export class BladeRing extends Component {
  /** One for each that can be seen at most. */
  blades!: readonly Sprite[];
  /** Light that the blades draw behind them. */
  wake!: Sprite;
  radius = 160;
  private shown = -1;
  private color = -1;

  show(count: number, color: number): void {
    const shown = Math.min(count, this.blades.length);
    if (shown === this.shown && color === this.color) return;
    this.shown = shown;
    this.color = color;
    this.wake.frame = `blades/wake_${color}`;
    this.wake.node.active = shown > 0;
    this.blades.forEach((blade, i) => {
      blade.node.active = i < shown;
      if (i < shown) this.place(blade.node, (2 * Math.PI * i) / shown);
      blade.frame = `blades/sword_${color}`;
    });
  }

  private place(blade: Node, way: number): void {
    blade.setPosition(Math.cos(way) * this.radius, Math.sin(way) * this.radius);
    blade.angle = (way * 180) / Math.PI - 132;
  }
}
