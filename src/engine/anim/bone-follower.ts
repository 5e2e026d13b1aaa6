import { complain } from "../core/complain";
import { Component } from "../core/component";
import { DEGREES, type Matrix } from "../core/geometry";
import { type Follower, Skeleton } from "./skeleton";

const place: Matrix = { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 };

/** Keeps its node, and the colliders on it, on a bone of the skeleton that its parent shows. */
export class BoneFollower extends Component implements Follower {
  bone = "";
  private skeleton: Skeleton | null = null;

  override onEnable(): void {
    this.skeleton = this.node.parent?.getComponent(Skeleton) ?? null;
    if (this.skeleton) this.skeleton.addFollower(this);
    else complain(`${this.node.path} follows "${this.bone}", but its parent shows no skeleton`);
  }

  override onDisable(): void {
    this.skeleton?.removeFollower(this);
    this.skeleton = null;
  }

  follow(skeleton: Skeleton): void {
    if (!skeleton.placeOf(this.bone, place)) return;
    const { node } = this;
    const { a, b, c, d } = place;
    node.setPosition(place.tx, place.ty);
    node.angle = Math.atan2(b, a) * DEGREES;
    node.scaleX = Math.hypot(a, b);
    node.scaleY = Math.hypot(c, d) * Math.sign(a * d - b * c || 1);
  }
}
