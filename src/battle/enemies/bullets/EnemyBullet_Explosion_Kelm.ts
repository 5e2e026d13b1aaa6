import { GroundStrike, type Phase } from "./GroundStrike";

/** Draws itself together and bursts. */
export class EnemyBullet_Explosion_Kelm extends GroundStrike {
  protected readonly phases: readonly Phase[] = [
    { seconds: 0.8, begin: () => this.swell(2), act: (share) => this.swell(2 - 1.2 * share) },
    {
      seconds: 0.12,
      isBlow: true,
      act: (share) => this.swell(0.8 + 4.2 * share),
    },
  ];

  /** As near as a blow by hand. */
  protected override onHit(): void {
    this.strike(true);
  }

  private swell(scale: number): void {
    this.bulletNode.scale = scale;
  }
}
