import { Component, easings, type Label } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { NodePoolManager } from "../../framework/pools/NodePoolManager";
import { MathUtils } from "../../framework/utils/MathUtils";

const LIFE = 0.5;

/** The number of one blow: it leaps away, and stands still while the game does. */
export class DamageText_TF_Kelm extends Component {
  lbl!: Label;
  private startScale = 0.5;
  private endScale = 1;
  private startPos = { x: 0, y: 0 };
  private endPos = { x: 0, y: 0 };
  private timer = LIFE;

  onInit(text: string, endScale: number, shiftX: number, shiftY: number): void {
    const { x, y, scale } = this.node;
    this.lbl.text = text;
    this.startScale = scale;
    this.endScale = endScale;
    this.startPos = { x, y };
    this.endPos = { x: x + shiftX, y: y + shiftY };
    this.timer = 0;
  }

  override update(dt: number): void {
    if (Data.isGamePause || this.timer >= LIFE) return;
    this.timer += dt * Data.gameSpeed;
    const share = Math.min(1, this.timer / LIFE);
    const { node, startPos, endPos } = this;
    const way = easings.backOut(share);
    node.scale = MathUtils.lerp(this.startScale, this.endScale, easings.elasticOut(share));
    node.setPosition(MathUtils.lerp(startPos.x, endPos.x, way), MathUtils.lerp(startPos.y, endPos.y, way));
    if (share === 1) this.onRecovery();
  }

  private onRecovery(): void {
    NodePoolManager.getInstance().recoveryNode(Asset.APK_UIMisc_FloatText, this.node);
  }
}
