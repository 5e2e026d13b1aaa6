import { Component, type Label, type Node, type Sprite, type Vec2 } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { answerTaps } from "../../framework/widgets/answerTaps";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { flyCoins } from "../flyCoins";
import { TrialDia_Kelm } from "../TrialDia_Kelm";

/** Between two lanterns. */
const STEP = 66;

/** How far the run has come, while it stands still: layer, a lantern for each wave, coins. */
export class PackBar extends Component {
  lbl_layer!: Label;
  lbl_wave!: Label;
  lanterns!: readonly Sprite[];
  lbl_shopCoin!: Label;
  exit!: Node;
  purse!: Node;
  /** Over which coins fly to the purse. */
  coinNode!: Node;

  override onLoad(): void {
    answerTaps(this.exit, () => void TrialDia_Kelm.ins.enterScene("pause"), this);
  }

  override onEnable(): void {
    const { wave, maxWave, globalData_BP: run } = Data;
    this.lbl_layer.text = `第${LocalDataManager_Kelm.getInstance().playerData.curTrialLayer}层`;
    this.lbl_wave.text = `第${wave}/${maxWave}波`;
    for (const [i, lantern] of this.lanterns.entries()) {
      lantern.node.active = i < maxWave;
      lantern.node.x = (i - (maxWave - 1) / 2) * STEP;
      lantern.frame = i + 1 < wave ? "bp/wave_won" : i + 1 === wave ? "bp/wave_next" : "bp/wave_open";
    }
    this.showCoins(run?.currCoinCount ?? 0);
    Messages.onRefreshShopCoinCount.heardBy(this, this.showCoins);
    Messages.onShowShopCoinAni.heardBy(this, this.onShowShopCoinAni);
  }

  override onDisable(): void {
    this.coinNode.destroyChildren();
  }

  private onShowShopCoinAni(from: Vec2, count: number): void {
    flyCoins(this.coinNode, this.purse, from, count);
  }

  private showCoins(coins: number): void {
    this.lbl_shopCoin.text = String(coins);
  }
}
