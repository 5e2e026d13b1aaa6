import {
  Component,
  pointOn,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  type TouchEvent,
} from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { BackpackUtils_Kelm as Pack } from "../BackpackUtils_Kelm";
import type { PackGrid } from "./PackGrid";

/** How far a finger goes before the ground comes along. */
const SLACK = 20;

/** Lets a finger move the open ground across the grid, with all that lies on it. */
export class GroundMover extends Component {
  pack!: PackGrid;
  isMoving = false;
  private finger: Touch | null = null;
  /** By how many cells the ground would move if the finger let go now. */
  private rows = 0;
  private cols = 0;
  private isAllowed = false;

  override onEnable(): void {
    this.node.on(TOUCH_START, this.onStart, this);
    this.node.on(TOUCH_MOVE, this.onTouchItemMove_gridCurr, this);
    for (const type of [TOUCH_END, TOUCH_CANCEL]) this.node.on(type, this.onTouchItemEnd_gridCurr, this);
  }

  override onDisable(): void {
    this.node.offTarget(this);
    this.letGo();
  }

  private onStart({ touch }: TouchEvent): void {
    const { x, y } = pointOn(this.node, touch.x, touch.y);
    if (!this.finger && this.pack.isOpenAt(x, y)) this.finger = touch;
  }

  private onTouchItemMove_gridCurr({ touch }: TouchEvent): void {
    if (touch !== this.finger) return;
    const [x, y] = [touch.x - touch.startX, touch.y - touch.startY];
    if (!this.isMoving && Math.hypot(x, y) <= SLACK) return;
    this.pack.dragGround(x, y);
    const size = Data.backpackGridSize;
    const [rows, cols] = [-Math.round(y / size), Math.round(x / size)];
    if (this.isMoving && rows === this.rows && cols === this.cols) return;
    this.isMoving = true;
    this.rows = rows;
    this.cols = cols;
    this.isAllowed = Pack.canMoveGround(rows, cols);
    this.pack.lightGround(rows, cols, this.isAllowed);
  }

  private onTouchItemEnd_gridCurr({ touch }: TouchEvent): void {
    if (touch !== this.finger) return;
    const { rows, cols } = this;
    if (this.isMoving && this.isAllowed && Pack.moveGround(rows, cols)) this.pack.landGround(rows, cols);
    this.letGo();
  }

  private letGo(): void {
    if (this.isMoving) this.pack.restGround();
    this.isMoving = false;
    this.finger = null;
  }
}
