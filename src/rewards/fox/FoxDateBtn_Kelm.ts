import { Component, stopTweens, TOUCH_END, tween } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { FunctionPreviewEnum as Feature } from "../../data/Entities_Kelm";
import { GamingData_Kelm } from "../../data/GamingData_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { isUnlocked } from "../../home/FunctionUnlockManager_Kelm";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";

/** Gifts after which the fox has seen enough of the player. */
const GIFTS = 4;
/** Pixels a second. */
const SPEED = 100;
/** How steeply it may rise or sink: there is more room at its sides than above and below. */
const SLOPE = 0.2;

/** The fox drifts through its parent's area on a cloud, and is seen only now and then. Whoever catches it gets a gift. */
export class FoxDateBtn_Kelm extends Component {
  private readonly direction = { x: 1, y: 0 };
  private isShown = false;
  /** Seconds until it comes or goes. */
  private left = 0;

  override onEnable(): void {
    this.node.opacity = 0;
    this.node.scale = 0;
    this.show(false);
  }

  override onDisable(): void {
    this.node.offTarget(this);
  }

  override update(dt: number): void {
    if (GamingData_Kelm.isGaming || GamingData_Kelm.isTrialMode) {
      if (this.isShown) this.show(false);
      return;
    }
    if (!isAround()) {
      this.node.active = false;
      return;
    }
    this.move(dt);
    this.left -= dt;
    if (this.left <= 0) this.show(!this.isShown);
  }

  private move(dt: number): void {
    const { node, direction } = this;
    const { parent } = node;
    if (!parent) return;
    node.x += direction.x * SPEED * dt;
    node.y += direction.y * SPEED * dt;
    direction.x = turned(node.x, direction.x, parent.width, node.width);
    direction.y = turned(node.y, direction.y, parent.height, node.height);
    if (Math.abs(node.x) <= parent.width / 2 && Math.abs(node.y) <= parent.height / 2) return;
    // its area has changed
    node.setPosition(0, 0);
    node.opacity = 0;
    this.show(true);
  }

  private show(isShown: boolean): void {
    const { node } = this;
    this.isShown = isShown;
    this.left = Math.floor(5 * Math.random() + 5);
    stopTweens(node);
    node.off(TOUCH_END, this.onCatch, this);
    if (isShown) {
      const angle = SLOPE * (2 * Math.random() - 1);
      Object.assign(this.direction, { x: Math.cos(angle) * (Math.random() < 0.5 ? 1 : -1), y: Math.sin(angle) });
      node.on(TOUCH_END, this.onCatch, this);
      node.scale = 1;
      tween(node).to(0.5, { opacity: 255 }).start();
    } else tween(node).to(0.2, { opacity: 0 }).to(0, { scale: 0 }).start();
  }

  private onCatch(): void {
    if (!globalThis.isCanCtrl) return;
    AudioMag.getInstance().click();
    this.node.opacity = 0;
    this.show(false);
    Messages.onShowDia.executeDelegates(Asset.APK_UIDia_FoxDate_newDaily);
  }
}

function isAround(): boolean {
  const { foxDateTimes, foxDateTimes_newDaily } = LocalDataManager_Kelm.getInstance().playerData;
  return isUnlocked(Feature.Function_foxDate) && Math.max(foxDateTimes, foxDateTimes_newDaily) < GIFTS;
}

/** At the edge of the area it turns back. */
const turned = (at: number, direction: number, room: number, size: number): number =>
  Math.abs(at) + size / 2 > room / 2 ? -Math.sign(at) * Math.abs(direction) : direction;
