import { Component, type Node, type Sprite, type Vec2 } from "#engine";

/** A bar of health that follows its owner through the arena. */
export class HpBarNode_Kelm extends Component {
  fillBar: Sprite | null = null;
  /** What was just lost, before it follows. */
  tempBar: Sprite | null = null;

  /** Returns the function that takes the share of health left. */
  onInitHpBar(_target: Node, _offset: Vec2): (share: number) => void {
    return () => {};
  }
}
