import { GroundStrike, type Phase } from "./GroundStrike";

/** From where it falls. */
const HEIGHT = 1500;
const SPIN = 140;

/** A rock as large as a man, which falls faster and faster and breaks on the ground. */
export class RockStrike extends GroundStrike {
  protected readonly phases: readonly Phase[] = [
    { seconds: 0.45, begin: () => this.show(HEIGHT, 1, 0) },
    { seconds: 0.5, act: (share) => this.show(HEIGHT * (1 - share ** 2), 1, 255) },
    {
      seconds: 0.12,
      isBlow: true,
      act: (share) => this.show(0, 1 + 0.5 * share, 255 * (1 - share)),
    },
  ];

  private show(height: number, scale: number, opacity: number): void {
    const { bulletNode: rock } = this;
    rock.y = height;
    rock.angle = (SPIN * height) / HEIGHT;
    rock.scale = scale;
    rock.opacity = opacity;
  }
}
