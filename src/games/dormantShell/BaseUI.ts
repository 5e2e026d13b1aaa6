import { Component, type EasingName, type Node, stopTweens, TOUCH_END, type TouchEvent, tween } from "#engine";
import { AudioMag } from "../../framework/audio/AudioMag";

interface Motion {
  /** How the panel looks before it is shown and after it was hidden. */
  away: Partial<Record<"scale" | "scaleX" | "scaleY" | "opacity" | "y", number>>;
  seconds: number;
  show: EasingName;
  hide: EasingName;
}

const AT_REST = { scaleX: 1, scaleY: 1, opacity: 255, y: 0 };

const MOTIONS = {
  Scale: { away: { scaleX: 0, scaleY: 0 }, seconds: 0.4, show: "backOut", hide: "backIn" },
  ScaleX: { away: { scaleX: 0 }, seconds: 0.2, show: "linear", hide: "linear" },
  ScaleY: { away: { scaleY: 0 }, seconds: 0.2, show: "linear", hide: "linear" },
  Opacity: { away: { opacity: 0 }, seconds: 0.4, show: "fade", hide: "fade" },
  UpToMid: { away: { y: 1000 }, seconds: 0.4, show: "backOut", hide: "backIn" },
} satisfies Record<string, Motion>;

/** A panel of the shell; its child "actNode" is what moves when it comes and goes. */
export abstract class BaseUI extends Component {
  /** How it comes and goes. */
  showAni: keyof typeof MOTIONS | "None" = "None";
  actNode!: Node;
  /** Taps count; not while the panel moves. */
  isCanClick = true;

  /** Wires the buttons. */
  protected onOnLoad(): void {}
  /** The event tells which of them was tapped. */
  protected onOnClickBtn(_event: TouchEvent): void {}

  override onLoad(): void {
    this.onOnLoad();
  }

  protected addBtnEvent(button: Node): void {
    button.on(TOUCH_END, this.onTouch, this);
  }

  protected remvoeBtnEvent(button: Node): void {
    button.off(TOUCH_END, this.onTouch, this);
  }

  private onTouch(event: TouchEvent): void {
    if (!this.isCanClick) return;
    AudioMag.getInstance().click();
    this.onOnClickBtn(event);
  }

  onShow(isAnimated = true, onShown: () => void = () => {}): void {
    this.node.active = true;
    Object.assign(this.actNode, AT_REST);
    this.move(isAnimated, "show", onShown);
  }

  onHide(isAnimated = true, onHidden: () => void = () => {}): void {
    this.move(isAnimated, "hide", () => {
      this.node.active = false;
      onHidden();
    });
  }

  private move(isAnimated: boolean, way: "show" | "hide", onEnd: () => void): void {
    const { actNode, showAni } = this;
    stopTweens(actNode);
    this.isCanClick = false;
    const end = (): void => {
      this.isCanClick = true;
      onEnd();
    };
    if (!isAnimated || showAni === "None") {
      end();
      return;
    }
    const motion: Motion = MOTIONS[showAni];
    if (way === "show") Object.assign(actNode, motion.away);
    tween(actNode)
      .to(motion.seconds, way === "show" ? AT_REST : motion.away, motion[way])
      .call(end)
      .start();
  }
}
