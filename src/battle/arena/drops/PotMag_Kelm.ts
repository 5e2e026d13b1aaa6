import { Component, type Node, type Vec2 } from "#engine";

/** Sets out the pots that can be broken. */
export class PotMag_Kelm extends Component {
  static ins: PotMag_Kelm;

  override onLoad(): void {
    PotMag_Kelm.ins = this;
  }

  onStartGame(): void {}
  onStopGame(): void {}
  getPotInRange(_at: Vec2, _range: number): Node[] {
    return [];
  }
}
