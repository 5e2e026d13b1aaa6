import { Component, type Node, type Vec2 } from "#engine";

/** Owns the layers of effects over and under the fight, and plays those that belong to nobody. */
export class EffectMag_Kelm extends Component {
  static ins: EffectMag_Kelm;

  /** For auras, below everybody. */
  effectNode_low!: Node;
  effectNode_stun!: Node;
  effectNode_high!: Node;

  override onLoad(): void {
    EffectMag_Kelm.ins = this;
  }

  /** A strip on the ground that warns of a way; whoever asked places it and gives it back. */
  async getRunRoute(): Promise<Node | null> {
    return null;
  }
  onTryShowEnemyDia(_enemy: Node, _offset: Vec2): void {}
  onPlayNuclearBombAni(): void {}
  onPlaySparkAni(_at: Vec2): void {}
  /** Marks for some seconds where a boss will appear. */
  onShowBossInitPos(_at: Vec2, _seconds: number, onEnd: () => void): void {
    onEnd();
  }
}
