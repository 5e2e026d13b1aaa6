import {
  AFTER_SCENE_LAUNCH,
  type Collider,
  type ColliderBox,
  CollisionManager,
  collisionGroups,
  director,
} from "#engine";
import { CollisionQuadTree } from "./CollisionQuadTree";
import "./groups";

/** Finds the contacts of a whole battle: each group has a quad tree with all that it may meet. */
export class PrefQuadTreeCollisionManager_Kelm extends CollisionManager {
  private readonly _quadTrees: CollisionQuadTree[] = [];
  private readonly found: ColliderBox[] = [];
  /** How many of each group are still to be searched for: where nobody is left, nobody asks the tree. */
  private readonly awaited: number[] = [];

  /** Puts this manager, still switched off, in the place of the engine's own. */
  static replaceCollisionManager(): void {
    console.group("替换碰撞管理");
    if (director.contacts instanceof PrefQuadTreeCollisionManager_Kelm) {
      console.log("已经是四叉树碰撞管理");
    } else {
      director.contacts = new PrefQuadTreeCollisionManager_Kelm();
      console.log("四叉树碰撞管理替换结果", director.contacts instanceof PrefQuadTreeCollisionManager_Kelm);
    }
    console.groupEnd();
  }

  protected override forget(): void {
    super.forget();
    this._quadTrees.length = 0;
    this.found.length = 0;
  }

  protected override refresh(): void {
    super.refresh();
    let left = Number.MAX_SAFE_INTEGER;
    let bottom = Number.MAX_SAFE_INTEGER;
    let right = Number.MIN_SAFE_INTEGER;
    let top = Number.MIN_SAFE_INTEGER;
    while (this._quadTrees.length < collisionGroups.count) this._quadTrees.push(new CollisionQuadTree());
    this.awaited.length = this._quadTrees.length;
    this.awaited.fill(0);
    for (const { box } of this.colliders) {
      (this.awaited[box.group] as number)++;
      // a box that is not a number must not spoil the area of all others
      if (box.left < left) left = box.left;
      if (box.bottom < bottom) bottom = box.bottom;
      if (box.right > right) right = box.right;
      if (box.top > top) top = box.top;
    }
    for (const tree of this._quadTrees) tree.clear(left, bottom, right - left, top - bottom);
  }

  /** The trees hold only what was searched for before, so each pair comes up once. */
  protected override search(collider: Collider): void {
    const { box } = collider;
    const count = this._quadTrees[box.group]?.retrieve(box, this.found) ?? 0;
    for (let i = 0; i < count; i++) this.meet(collider, (this.found[i] as ColliderBox).collider);
    (this.awaited[box.group] as number)--;
    for (const group of collisionGroups.partnersOf(box.group)) {
      if (this.awaited[group]) this._quadTrees[group]?.insert(box);
    }
  }
}

director.once(AFTER_SCENE_LAUNCH, PrefQuadTreeCollisionManager_Kelm.replaceCollisionManager);
