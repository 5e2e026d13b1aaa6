import {
  AFTER_SCENE_LAUNCH,
  type Collider,
  type ColliderBox,
  CollisionManager,
  collisionGroups,
  director,
} from "#engine";
import { BoxStrips } from "./BoxStrips";
import "./groups";

/**
 * Finds the contacts of a whole battle: everybody looks only through the groups that he may meet, and there only through
 * the strips of the field that he reaches. Of the quad tree that it once was, only the name is left.
 */
export class PrefQuadTreeCollisionManager_Kelm extends CollisionManager {
  /** By group. */
  private readonly strips: BoxStrips[] = [];
  private readonly found: ColliderBox[] = [];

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
    this.strips.length = 0;
    this.found.length = 0;
  }

  protected override refresh(): void {
    super.refresh();
    const { strips } = this;
    while (strips.length < collisionGroups.count) strips.push(new BoxStrips());
    for (const group of strips) group.clear();
    let left = Number.POSITIVE_INFINITY;
    let right = Number.NEGATIVE_INFINITY;
    for (const { box } of this.colliders) {
      strips[box.group]?.add(box);
      // a box that is not a number must not spoil the field of all others
      if (box.left < left) left = box.left;
      if (box.right > right) right = box.right;
    }
    for (const group of strips) group.sort(left, right);
  }

  protected override search(collider: Collider): void {
    const { box } = collider;
    const { found } = this;
    let count = 0;
    for (const group of collisionGroups.partnersOf(box.group)) {
      count = this.strips[group]?.find(box, found, count) ?? count;
    }
    for (let i = 0; i < count; i++) this.meet(collider, (found[i] as ColliderBox).collider);
  }
}

director.once(AFTER_SCENE_LAUNCH, PrefQuadTreeCollisionManager_Kelm.replaceCollisionManager);
