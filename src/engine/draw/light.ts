import { Component } from "../core/component";
import { makeEdges } from "./edges";
import type { Painter } from "./painter";

/** Pictures of a bolt in a second. */
const RATE = 24;
/** Length of the pieces that a bolt is broken into, as a share of the height of its node. */
const PIECE = 0.45;
const MOST_PIECES = 24;

/** Pure light would lose its colour on bright ground. */
const GLOW = 0.4;

const wave = makeEdges();
const xs = new Float32Array(MOST_PIECES + 1);
const ys = new Float32Array(MOST_PIECES + 1);

/** A number between −1 and 1 that depends on two others alone. */
function noise(a: number, b: number): number {
  const wild = Math.sin(a * 127.1 + b * 311.7) * 43758.5453;
  return (wild - Math.floor(wild)) * 2 - 1;
}

/** A line of light through the first corners; it fades to both sides. */
function drawLight(painter: Painter, pieces: number, thickness: number, color: number, opacity: number): void {
  painter.useNoTexture(true);
  painter.tone(GLOW);
  painter.dye(color, opacity);
  for (let i = 0; i < pieces; i++) {
    drawEdge(painter, pieces, i, thickness / 2);
    drawEdge(painter, pieces, i + 1, -thickness / 2);
  }
}

/** Two corners across the line where two pieces meet, or at its end. */
function drawEdge(painter: Painter, pieces: number, i: number, half: number): void {
  const before = Math.max(0, i - 1);
  const after = Math.min(pieces, i + 1);
  const dx = (xs[after] as number) - (xs[before] as number);
  const dy = (ys[after] as number) - (ys[before] as number);
  const k = half / (Math.hypot(dx, dy) || 1);
  const x = xs[i] as number;
  const y = ys[i] as number;
  const v = half > 0 ? 0 : 1;
  painter.corner(x + dy * k, y - dx * k, 0.5, v);
  painter.corner(x - dy * k, y + dx * k, 0.5, 1 - v);
}

/**
 * A bolt of lightning from the left end of its node to the right one, in the node's colour. It twitches as `iTime`
 * goes on.
 */
export class Lightning extends Component {
  iTime = 0;

  override paint(painter: Painter): void {
    const { height, color } = this.node;
    const moment = Math.floor(this.iTime * RATE);
    const pieces = this.trace(moment);
    drawLight(painter, pieces, height * 0.9, color, 0.6);
    drawLight(painter, pieces, height * 0.2, 0xffffff, 1);
    for (const side of [1, -1]) {
      const first = Math.floor(pieces * (0.45 + noise(moment, side) * 0.3));
      this.fork(moment, first, Math.min(5, pieces), side);
      drawLight(painter, Math.min(5, pieces), height * 0.4, color, 0.6);
      drawLight(painter, Math.min(5, pieces), height * 0.08, 0xffffff, 0.9);
      this.trace(moment);
    }
  }

  /** Puts the bolt's corners into the list, and says how many pieces lie between them. */
  private trace(moment: number): number {
    const { anchorX, anchorY, width, height } = this.node;
    const pieces = Math.max(3, Math.min(MOST_PIECES, Math.round(width / Math.max(1, height * PIECE))));
    for (let i = 0; i <= pieces; i++) {
      const isEnd = i === 0 || i === pieces;
      xs[i] = (i / pieces - anchorX) * width;
      ys[i] = (0.5 - anchorY + (isEnd ? 0 : noise(moment, i) * 0.4)) * height;
    }
    return pieces;
  }

  /** Puts a small bolt into the list that leaves the traced one at a corner. */
  private fork(moment: number, corner: number, pieces: number, side: number): void {
    const { height } = this.node;
    let x = xs[corner] as number;
    let y = ys[corner] as number;
    for (let i = 0; i <= pieces; i++) {
      xs[i] = x;
      ys[i] = y;
      x += height * PIECE * 0.8;
      y += (side * 0.35 + noise(moment + side, i) * 0.3) * height;
    }
  }
}

/** A beam of light along the width of its node, in the node's colour. Waves run through it as `iTime` goes on. */
export class Beam extends Component {
  iTime = 0;

  override paint(painter: Painter): void {
    const { node, iTime } = this;
    const { anchorX, anchorY, width, height, color } = node;
    const left = -anchorX * width;
    const middle = (0.5 - anchorY) * height;
    const swell = 1 + Math.sin(iTime * 31) * 0.06;
    xs[0] = left;
    xs[1] = left + width;
    ys[0] = middle;
    ys[1] = middle;
    drawLight(painter, 1, height * swell, color, 0.8);
    drawLight(painter, 1, height * swell * 0.6, color, 0.8);
    drawLight(painter, 1, height * swell * 0.35, 0xffffff, 1);
    const waves = Math.max(1, Math.round(width / (height * 2)));
    for (let i = 0; i < waves; i++) {
      const x = left + (((i + iTime * 4) % waves) / waves) * width;
      painter.dye(0xffffff, 0.5);
      wave.left = x - height;
      wave.right = x + height;
      wave.bottom = middle - height * 0.45;
      wave.top = middle + height * 0.45;
      painter.rect(wave);
    }
  }
}
