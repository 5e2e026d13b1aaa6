import { GroundStrike, type Phase } from "./GroundStrike";

/** From where it falls. */
const HEIGHT = 800;

/** Falls from the sky onto its mark. */
export class EnemyBullet_RangeFall_Kelm extends GroundStrike {
  protected readonly phases: readonly Phase[] = [
    { seconds: 0.5, begin: () => this.hide() },
    {
      seconds: 0.5,
      begin: () => {
        this.bulletNode.opacity = 255;
      },
      act: (share) => {
        this.bulletNode.y = HEIGHT * (1 - share);
      },
    },
    {
      seconds: 0.12,
      isBlow: true,
      act: (share) => {
        this.bulletNode.scale = 0.2 + share;
      },
    },
  ];

  private hide(): void {
    this.bulletNode.opacity = 0;
    this.bulletNode.scale = 0.2;
    this.bulletNode.y = HEIGHT;
  }
}
