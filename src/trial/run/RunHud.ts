import { Component, type Label, type Node, stopTweens } from "#engine";
import type { ExpBarNode_Kelm } from "../../battle/hud/ExpBarNode_Kelm";
import { showTimeLeft } from "../../battle/hud/showTimeLeft";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { countTo } from "../../home/countTo";

/** Seconds in which the coins of a wave are counted, which fly meanwhile. */
const COUNTING = 1.3;
/** How the clock stands when its time is up, and the hero falls of it. */
const FATAL = { color: 0xff6a4a, scale: 1.5 };

/** Shows how a run goes: layer, wave, time, coins, and the way to the next level. */
export class RunHud extends Component {
  lbl_layer!: Label;
  lbl_wave!: Label;
  lbl_loseTime!: Label;
  lbl_shopCoin!: Label;
  /** What the wave's box will pay; the last wave has none. */
  prize!: Node;
  lbl_prize!: Label;
  lbl_lv!: Label;
  expBarNodeTs!: ExpBarNode_Kelm;
  private shownTime = -1;
  private shownPrize = -1;

  override onEnable(): void {
    Messages.onRefreshShopCoinCount.heardBy(this, this.onRefreshShopCoinCountUI);
    Messages.onRefreshExpBarFillRange.heardBy(this, this.onRefreshExpBar);
    Messages.onRefreshExpLvLabel.heardBy(this, this.onRefreshLvLabel);
    Messages.onPutWaveRewardBox.heardBy(this, this.onPutWaveRewardBox);
  }

  override lateUpdate(): void {
    this.onRefreshLoseTimeLabel();
    this.writePrize();
  }

  private onRefreshLoseTimeLabel(): void {
    const seconds = Math.ceil(Data.loseTimer);
    if (seconds === this.shownTime) return;
    this.shownTime = seconds;
    showTimeLeft(this.lbl_loseTime, seconds);
    if (seconds === 0) Object.assign(this.lbl_loseTime.node, FATAL);
  }

  /** A layer begins. */
  restart(layer: number): void {
    this.lbl_layer.text = `第${layer}层`;
    this.onRefreshShopCoinCountUI(0);
    this.onRefreshLvLabel(1);
    this.onRefreshExpBar(0, false);
  }

  showWave(wave: number): void {
    this.lbl_wave.text = `第${wave}/${Data.maxWave}波`;
    this.prize.active = wave < Data.maxWave;
  }

  /** Some cards raise it. */
  private writePrize(): void {
    const coins = Data.globalData_BP?.waveCoinReward ?? 0;
    if (coins === this.shownPrize) return;
    this.shownPrize = coins;
    this.lbl_prize.text = `+${coins}`;
  }

  /** The box itself tells what it pays. */
  private onPutWaveRewardBox(): void {
    this.prize.active = false;
  }

  private onRefreshShopCoinCountUI(coins: number): void {
    const { lbl_shopCoin: purse } = this;
    if (coins > Number(purse.text)) countTo(purse, coins, COUNTING);
    else {
      stopTweens(purse);
      purse.text = String(coins);
    }
  }

  private onRefreshExpBar(share: number, isAnimated = true): void {
    this.expBarNodeTs.onRefreshExpBar(share, isAnimated);
  }

  private onRefreshLvLabel(level: number): void {
    this.lbl_lv.text = String(level);
  }
}
