import { Component } from "#engine";

declare global {
  var rzCompName: string;
  var rzRegistrationId: string;
  var isNeedShowYSZC: boolean;
  var yszcCompName: string;
  var yszcGameName: string;
  var isUseUma: boolean;
  var isTTBuyUser: boolean;
  /** Starts the Umeng analytics; a host that has them defines it. */
  var umaInit: (() => void) | undefined;
}

/** What the operator of the game enters for a build; from here every part of the game and its hosts knows it. */
export class VEXO_SDK_Data extends Component {
  /** Who holds the rights to the software, and under which number it is registered. */
  rzCompName = "软著著作权人";
  rzRegistrationId = "软著登记号";
  /** Players have to agree to the privacy policy before they play. */
  isNeedShowYSZC = false;
  /** How the policy names the company and the game. */
  yszcCompName = "隐私政策公司名称";
  yszcGameName = "隐私政策游戏名称";
  /** WeChat: the game is analysed by Umeng, and the policy says so. */
  isUseUma = false;
  /** Douyin: it is told which campaign brought a player. */
  isTTBuyUser = false;

  override onLoad(): void {
    globalThis.rzCompName = this.rzCompName;
    globalThis.rzRegistrationId = this.rzRegistrationId;
    globalThis.isNeedShowYSZC = this.isNeedShowYSZC;
    globalThis.yszcCompName = this.yszcCompName;
    globalThis.yszcGameName = this.yszcGameName;
    globalThis.isUseUma = this.isUseUma;
    globalThis.isTTBuyUser = this.isTTBuyUser;
  }
}
