import { Component, Node, Sprite, type Vec2 } from "#engine";

/** A chain of equal links that hangs between its node and whatever holds its end. */
export class IKJoint_Kelm extends Component {
  /** Picture of a link, which is drawn upright. */
  joint = "";
  /** Of a link. */
  length = 0;
  /** The first one is the node itself, the others are where the links end. */
  private readonly joints: Vec2[] = [{ x: 0, y: 0 }];
  /** Links that are not needed at the moment. */
  private readonly spare: Node[] = [];

  /** Number of links. */
  get count(): number {
    return this.joints.length - 1;
  }
  set count(count: number) {
    const { joints, node, spare } = this;
    while (this.count > count) {
      joints.pop();
      const link = node.children.at(-1) as Node;
      link.detach();
      spare.push(link);
    }
    while (this.count < count) {
      const { x, y } = joints.at(-1) as Vec2;
      joints.push({ x, y });
      node.addChild(spare.pop() ?? this.forge());
    }
  }

  override onDestroy(): void {
    for (const link of this.spare) link.destroy();
  }

  /** Pulls the end to a place of the world, as near as the chain reaches. */
  hold(worldX: number, worldY: number): void {
    const { joints, length, count } = this;
    this.node.toLocal(worldX, worldY, joints[count]);
    for (let i = count - 1; i >= 0; i--) follow(joints[i] as Vec2, joints[i + 1] as Vec2, length);
    const root = joints[0] as Vec2;
    root.x = 0;
    root.y = 0;
    for (let i = 1; i <= count; i++) follow(joints[i] as Vec2, joints[i - 1] as Vec2, length);
    this.updateNode();
  }

  private updateNode(): void {
    const { joints, count } = this;
    const { children } = this.node;
    for (let i = 1; i <= count; i++) {
      const { x, y } = joints[i] as Vec2;
      const before = joints[i - 1] as Vec2;
      const link = children[i - 1] as Node;
      link.setPosition(x, y);
      link.angle = (Math.atan2(y - before.y, x - before.x) * 180) / Math.PI + 90;
    }
  }

  private forge(): Node {
    const link = new Node("link");
    link.addComponent(Sprite).frame = this.joint;
    return link;
  }
}

/** Moves a joint along the line to its neighbour until it is so far from him. */
function follow(joint: Vec2, neighbour: Vec2, length: number): void {
  const angle = Math.atan2(joint.y - neighbour.y, joint.x - neighbour.x);
  joint.x = neighbour.x + Math.cos(angle) * length;
  joint.y = neighbour.y + Math.sin(angle) * length;
}
