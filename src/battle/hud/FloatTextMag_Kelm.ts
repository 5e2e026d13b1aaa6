import { Component } from "#engine";

/** Lets the numbers of damage pop up over whoever was hit. */
export class FloatTextMag_Kelm extends Component {
  static ins: FloatTextMag_Kelm;

  override onLoad(): void {
    FloatTextMag_Kelm.ins = this;
  }

  onShowDamageFloatText(_text: string, _x: number, _y: number, _color = 0xffffff): void {}
  onShowDamageFloatText_Cirt(_text: string, _x: number, _y: number, _color?: number): void {}
}
