import { Component, type Node, type Painter } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { GroundMark } from "../enemies/bullets/GroundMark";
import { EnemyWatch } from "../enemies/spawning/EnemyWatch";

/** What is left of a weapon over a boss, and over a mark on the ground; thinnest of all over a boss who strikes on his mark. */
const OVER_BOSS = 0.15;
const OVER_MARK = 0.35;
/** What is left of all weapons once the fight is won. */
const AFTER_VICTORY = 0.35;
/** So far a boss reaches beyond his body, with his arms and what they hold. */
const ARMS = 60;
/** So far beside them it is whole again. */
const FADE = 100;
/** From one place to the next at which it is known what is left there. */
const CELL = 80;

/** The places that are seen now, row by row from the lower left, and what is left of weapons there. */
let rests = new Float32Array(0);
let columns = 0;
let rows = 0;
let left = 0;
let bottom = 0;
let isThreatened = false;

/** Whatever the hero carries, he sees through it what threatens him: bosses, and marks on the ground; and the way home. */
export function unveil(painter: Painter): void {
  if (Data.isGameWin) painter.fadeAllTo(AFTER_VICTORY);
  if (isThreatened) painter.thinAll(restAt);
}

/** Looks where they are before the weapons are drawn. */
export class Threats extends Component {
  override onDisable(): void {
    isThreatened = false;
  }

  override paint(): void {
    isThreatened = false;
    for (const mark of GroundMark.all) if (mark.node.seen > 0) clearMark(mark);
    for (const boss of EnemyWatch.ins.bossArr) clearBoss(boss);
  }
}

function clearMark({ node, isStrip }: GroundMark): void {
  const { a, b, tx, ty } = node.world;
  const half = node.height / 2;
  const [from, to] = isStrip ? [Math.min(half, node.width / 2), Math.max(node.width - half, node.width / 2)] : [0, 0];
  clear(tx + a * from, ty + b * from, tx + a * to, ty + b * to, Math.hypot(a, b) * half, OVER_MARK);
}

function clearBoss({ x, y, scaleX, scaleY, width, height }: Node): void {
  const half = Math.abs(scaleX * width) / 2;
  const tall = Math.abs(scaleY * height);
  clear(x, y + Math.min(half, tall / 2), x, y + Math.max(tall - half, tall / 2), half + ARMS, OVER_BOSS);
}

/** Leaves so little of whatever is nearer than the radius to a line. */
function clear(x: number, y: number, toX: number, toY: number, radius: number, share: number): void {
  if (!isThreatened) begin();
  const far = radius + FADE;
  const lastColumn = Math.min(columns - 1, Math.floor((Math.max(x, toX) + far - left) / CELL));
  const lastRow = Math.min(rows - 1, Math.floor((Math.max(y, toY) + far - bottom) / CELL));
  const dx = toX - x;
  const dy = toY - y;
  const length2 = dx * dx + dy * dy || 1;
  for (let row = Math.max(0, Math.ceil((Math.min(y, toY) - far - bottom) / CELL)); row <= lastRow; row++) {
    const up = bottom + row * CELL - y;
    for (let column = Math.max(0, Math.ceil((Math.min(x, toX) - far - left) / CELL)); column <= lastColumn; column++) {
      const aside = left + column * CELL - x;
      const along = Math.max(0, Math.min(1, (aside * dx + up * dy) / length2));
      const besideX = aside - along * dx;
      const besideY = up - along * dy;
      const away = (Math.sqrt(besideX * besideX + besideY * besideY) - radius) / FADE;
      const rest = share + (1 - share) * Math.max(0, Math.min(1, away));
      const at = row * columns + column;
      (rests[at] as number) *= rest;
    }
  }
}

/** The places stay where they are in the world while the view moves over them, or everything would flicker. */
function begin(): void {
  const { x, y, width, height } = Data.RenderRect;
  isThreatened = true;
  left = Math.floor(x / CELL) * CELL;
  bottom = Math.floor(y / CELL) * CELL;
  columns = Math.ceil(width / CELL) + 2;
  rows = Math.ceil(height / CELL) + 2;
  if (rests.length < columns * rows) rests = new Float32Array(columns * rows);
  rests.fill(1);
}

function restAt(x: number, y: number): number {
  const column = (x - left) / CELL;
  const row = (y - bottom) / CELL;
  if (!(column >= 0 && row >= 0 && column < columns - 1 && row < rows - 1)) return 1;
  const wholeColumn = Math.floor(column);
  const wholeRow = Math.floor(row);
  const at = wholeRow * columns + wholeColumn;
  const aside = column - wholeColumn;
  const below = mix(rests[at] as number, rests[at + 1] as number, aside);
  const above = mix(rests[at + columns] as number, rests[at + columns + 1] as number, aside);
  return mix(below, above, row - wholeRow);
}

const mix = (a: number, b: number, share: number): number => a + share * (b - a);
