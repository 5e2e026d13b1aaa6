import { Component, type Painter } from "#engine";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { MathUtils } from "../../../framework/utils/MathUtils";

const PIECES = 48;
/** From the fence outwards it gets dark over so many units; farther out than the second nobody ever sees. */
const EDGE = 420;
const FAR = 6000;
const COLOR = 0x2a1830;
const DARKNESS = 0.55;
/** Seconds in which it gets dark. */
const FALL = 0.8;

/** The world around the fence gets dark while the hero is shut in with a boss. */
export class BeyondFence extends Component {
  private share = 0;

  override update(dt: number): void {
    this.share = MathUtils.approach(this.share, Data.isLimitMoveRect ? 1 : 0, dt / FALL);
  }

  override paint(painter: Painter): void {
    if (this.share === 0) return;
    const inner = Data.limitRectRadius;
    painter.useNoTexture();
    this.drawRing(painter, inner, inner + EDGE, 0);
    this.drawRing(painter, inner + EDGE, FAR, 1);
  }

  /** At its inner edge it has a share of the full darkness. */
  private drawRing(painter: Painter, inner: number, outer: number, share: number): void {
    const darkness = DARKNESS * this.share;
    for (let i = 0; i < PIECES; i++) {
      painter.dye(COLOR, darkness * share);
      corner(painter, i, inner);
      corner(painter, i + 1, inner);
      painter.dye(COLOR, darkness);
      corner(painter, i + 1, outer);
      corner(painter, i, outer);
    }
  }
}

function corner(painter: Painter, i: number, radius: number): void {
  const center = Data.limitRectCenterPoint;
  if (!center) return;
  const angle = (i / PIECES) * 2 * Math.PI;
  painter.corner(center.x + radius * Math.cos(angle), center.y + radius * Math.sin(angle), 0, 0);
}
