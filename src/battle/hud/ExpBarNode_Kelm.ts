import { type ClipPlayer, Component, type Sprite, stopTweens, tween } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";

/** Seconds in which the bar follows, and for which a full one shines. */
const FOLLOW = 0.2;
const SHINE = 0.6;

/** Shows how far it is to the next level. */
export class ExpBarNode_Kelm extends Component {
  expBar!: Sprite;
  /** Pictures of the bar by their path: as it usually is, and full. */
  sf_1 = "";
  sf_2 = "";
  /** Runs over the bar when it is full. */
  ani_2!: ClipPlayer;

  onRefreshExpBar(share: number, isAnimated = true): void {
    if (!isAnimated) {
      this.expBar.fillRange = share;
      return;
    }
    stopTweens(this.expBar);
    this.unscheduleAll();
    this.expBar.frame = this.sf_1;
    const follow = tween(this.expBar).to(FOLLOW, { fillRange: Math.min(1, share) });
    if (share >= 1) follow.call(() => this.celebrate());
    follow.start();
  }

  private celebrate(): void {
    this.expBar.frame = this.sf_2;
    this.ani_2.play();
    this.scheduleOnce(this.beginNext, SHINE);
  }

  /** The number rises before the choice is made. */
  private readonly beginNext = (): void => {
    this.expBar.fillRange = 0;
    this.expBar.frame = this.sf_1;
    Messages.onRefreshExpLvLabel.executeDelegates(Data.currLv + 1);
  };
}
