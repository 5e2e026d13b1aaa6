import { Emitter } from "../core/emitter";
import type { Vec2 } from "../core/geometry";
import { BubblingEvent, type Node } from "../core/node";
import { cameraOver } from "../scene/camera";
import { director } from "../scene/director";
import { drawOrder } from "../scene/draw-order";

export const TOUCH_START = "touch-start";
export const TOUCH_MOVE = "touch-move";
/** Released on the node where it began. */
export const TOUCH_END = "touch-end";
/** Released elsewhere, or taken away by the system. */
export const TOUCH_CANCEL = "touch-cancel";
export const KEY_DOWN = "key-down";
export const KEY_UP = "key-up";

const TOUCHES = [TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL];

/** A finger on the screen; points are in design pixels from the screen's centre. */
export class Touch {
  readonly startX: number;
  readonly startY: number;
  deltaX = 0;
  deltaY = 0;
  /** The nodes that hear of it; more than one when the first let it through. */
  readonly holders: Node[] = [];

  constructor(
    readonly id: number,
    public x: number,
    public y: number,
  ) {
    this.startX = x;
    this.startY = y;
  }

  /** Lets another node hear the rest of this touch too. */
  hand(node: Node): void {
    if (!this.holders.includes(node)) this.holders.push(node);
  }

  moveTo(x: number, y: number): void {
    this.deltaX = x - this.x;
    this.deltaY = y - this.y;
    this.x = x;
    this.y = y;
  }
}

/** What a touch handler gets. */
export class TouchEvent extends BubblingEvent {
  isPassedOn = false;

  constructor(
    type: string,
    readonly touch: Touch,
  ) {
    super(type);
  }

  /** In a start handler: the touch also goes to what lies below, and this node still hears its end. */
  passOn(): void {
    this.isPassedOn = true;
  }
}

/** Anything that hides parts of a node's children, from the eye and from the finger. */
export interface Clipping {
  /** A point in the node's own space. */
  shows(x: number, y: number): boolean;
}

const clippings = new WeakMap<Node, Clipping>();

export function setClipping(node: Node, clipping: Clipping | null): void {
  if (clipping) clippings.set(node, clipping);
  else clippings.delete(node);
}

/** Sends touches to the nodes they fall on, and keys to whoever listens. */
class Input extends Emitter {
  private readonly touches = new Map<number, Touch>();
  private readonly keys = new Set<string>();

  begin(id: number, x: number, y: number): void {
    if (this.touches.has(id)) this.cancel(id);
    const { scene } = director;
    if (!scene) return;
    const touch = new Touch(id, x, y);
    this.touches.set(id, touch);
    offer(scene, touch);
  }

  move(id: number, x: number, y: number): void {
    const touch = this.touches.get(id);
    if (!touch || (touch.x === x && touch.y === y)) return;
    touch.moveTo(x, y);
    this.tell(touch, () => TOUCH_MOVE);
  }

  end(id: number, x: number, y: number): void {
    const touch = this.touches.get(id);
    if (!touch) return;
    touch.moveTo(x, y);
    this.touches.delete(id);
    this.tell(touch, (node) => (isUnder(node, x, y) ? TOUCH_END : TOUCH_CANCEL));
  }

  cancel(id: number): void {
    const touch = this.touches.get(id);
    if (!touch) return;
    this.touches.delete(id);
    this.tell(touch, () => TOUCH_CANCEL);
  }

  /** Names are those of `KeyboardEvent.code`; a key held down counts once. */
  keyDown(code: string): void {
    if (this.keys.has(code)) return;
    this.keys.add(code);
    this.emit(KEY_DOWN, code);
  }

  keyUp(code: string): void {
    if (this.keys.delete(code)) this.emit(KEY_UP, code);
  }

  /** Ends all touches and keys, as when the page loses the focus. */
  releaseAll(): void {
    for (const id of [...this.touches.keys()]) this.cancel(id);
    for (const code of [...this.keys]) this.keyUp(code);
  }

  private tell(touch: Touch, type: (node: Node) => string): void {
    for (const node of [...touch.holders]) if (node.isActive) node.dispatch(new TouchEvent(type(node), touch));
  }
}

export const input = new Input();

/** Offers a new touch from the top down; true once a node has kept it for itself. */
function offer(node: Node, touch: Touch): boolean {
  if (!node.isActive || !isShownAt(node, touch)) return false;
  const children = drawOrder(node);
  for (let i = children.length - 1; i >= 0; i--) if (offer(children[i] as Node, touch)) return true;
  if (!wantsTouches(node) || touch.holders.some((holder) => node.contains(holder))) return false;
  if (!isUnder(node, touch.x, touch.y)) return false;
  const event = new TouchEvent(TOUCH_START, touch);
  touch.hand(node);
  node.dispatch(event);
  return !event.isPassedOn;
}

const wantsTouches = (node: Node): boolean => TOUCHES.some((type) => node.has(type));

const point: Vec2 = { x: 0, y: 0 };

/** The touched point in the node's space. */
function localPoint(node: Node, x: number, y: number): Vec2 {
  const camera = cameraOver(node);
  if (camera) camera.toWorld(x, y, point);
  else {
    point.x = x;
    point.y = y;
  }
  return node.toLocal(point.x, point.y, point);
}

function isShownAt(node: Node, touch: Touch): boolean {
  const clipping = clippings.get(node);
  if (!clipping) return true;
  const { x, y } = localPoint(node, touch.x, touch.y);
  return clipping.shows(x, y);
}

/** Whether a point of the screen lies on the node's own rectangle. */
export function isUnder(node: Node, x: number, y: number): boolean {
  const { x: px, y: py } = localPoint(node, x, y);
  const left = -node.anchorX * node.width;
  const bottom = -node.anchorY * node.height;
  return px >= left && px <= left + node.width && py >= bottom && py <= bottom + node.height;
}
