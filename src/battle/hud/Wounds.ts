import { Component, DEGREES, type Label, type Node, stopTweens, tween, type Vec2 } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { StringUtils } from "../../framework/utils/StringUtils";
import { EnemyWatch } from "../enemies/spawning/EnemyWatch";
import { MIDDLE } from "../hero/figure";

/** Seconds in which blows still count as one. */
const TOGETHER = 0.4;
/** The share of his health from which on a blow is a heavy one. */
const HEAVY = 0.1;
/** From the hero's feet to the first place over his health bar, and to which side of it a number stands. */
const HEIGHT = 345;
const ASIDE = 75;
const RISE = 70;
const LONGEST = 4;
/** A blow from nearer than this comes from no side at all. */
const NEAR = 40;
/** The frame round the last striker is drawn for somebody so large, and is never smaller than for somebody of the second size. */
const FRAMED = 240;
const SMALLEST = 200;

/**
 * Tells what the hero loses, and through whom. Blows that fall together are one number; it stays over his head wherever he
 * runs, and the next one stands on the other side.
 */
export class Wounds extends Component {
  static ins: Wounds;
  /** Who or what strikes right now, and who stands behind it. */
  static striker: Node | null = null;
  static sender: Node | null = null;

  /** They take turns. */
  labels!: Label[];
  /** Opens to the right, where a heavy blow came from. */
  gash!: Node;
  /** Frames whoever has struck the last blow, or shot the last arrow. */
  culprit!: Node;
  private turn = 0;
  private sum = 0;
  /** Since the first blow of the number that is shown. */
  private seconds = TOGETHER;

  override onLoad(): void {
    Wounds.ins = this;
    for (const { node } of this.labels) node.opacity = 0;
    this.gash.opacity = this.culprit.opacity = 0;
  }

  override onEnable(): void {
    Messages.onPlayPlayerFailAni.heardBy(this, this.accuse);
  }

  add(taken: number): void {
    const isNew = this.seconds >= TOGETHER;
    if (isNew) {
      this.seconds = 0;
      this.sum = 0;
      this.turn++;
    }
    const heavy = HEAVY * Data.PlayerGamingInfo.maxHp;
    const wasHeavy = this.sum >= heavy;
    this.sum += taken;
    const label = this.labels[this.turn % this.labels.length] as Label;
    label.text = StringUtils.numberDispose(String(this.sum), LONGEST);
    if (isNew) this.pop(label);
    if (!Wounds.striker) return;
    const isLast = Data.PlayerCurrHp <= 0;
    if (isLast || (!wasHeavy && this.sum >= heavy)) this.pointTo(Wounds.striker);
  }

  override lateUpdate(dt: number): void {
    this.seconds += dt;
    this.node.setPosition(Data.PlayerNode.x, Data.PlayerNode.y);
  }

  private pop({ node }: Label): void {
    stopTweens(node);
    node.setPosition(this.turn % 2 === 0 ? ASIDE : -ASIDE, HEIGHT);
    node.scale = 0;
    node.opacity = 255;
    tween(node)
      .parallel(
        tween(node).to(0.2, { scale: 1 }, "backOut").delay(0.4).to(0.25, { opacity: 0, scale: 0.6 }),
        tween(node).by(0.6, { y: RISE }, "quadOut"),
      )
      .start();
  }

  private pointTo(striker: Node): void {
    const { gash } = this;
    const { x, y } = fromHero(striker);
    if (Math.hypot(x, y - MIDDLE) < NEAR) return;
    stopTweens(gash);
    gash.angle = Math.atan2(y - MIDDLE, x) * DEGREES;
    gash.opacity = 255;
    gash.scale = 1.5;
    tween(gash).to(0.12, { scale: 1 }, "quadOut").delay(0.4).to(0.3, { opacity: 0 }).start();
  }

  private accuse(): void {
    const { culprit } = this;
    const { enemyArr, bossArr } = EnemyWatch.ins;
    // what nobody on the field has sent is the work of a boss who stands there alone
    const sender = enemyArr.find((enemy) => enemy === Wounds.sender) ?? (bossArr.length === 1 ? bossArr[0] : null);
    if (!sender) return;
    const { x, y } = fromHero(sender);
    const size = Math.max(sender.width, sender.height) * Math.abs(sender.scaleY);
    const scale = Math.max(SMALLEST, size) / FRAMED;
    stopTweens(culprit);
    culprit.setPosition(x, y);
    culprit.scale = 2 * scale;
    culprit.opacity = 255;
    tween(culprit).to(0.25, { scale }, "backOut").delay(1).to(0.2, { opacity: 0 }).start();
  }
}

/** The middle of his body, seen from the hero's feet. */
function fromHero({ x, y, height, anchorY, scaleY }: Node): Vec2 {
  const { PlayerNode: hero } = Data;
  return { x: x - hero.x, y: y - hero.y + (0.5 - anchorY) * height * scaleY };
}
