import { Component, contains, Label, type Node, type Painter, type Tween, tween } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { NodePoolManager } from "../../framework/pools/NodePoolManager";
import { RandomUtils } from "../../framework/utils/RandomUtils";
import { StringUtils } from "../../framework/utils/StringUtils";
import { Modesty } from "../weapons/Modesty";

const { getRandomInt } = RandomUtils;

/** Characters that are shown before a number is cut short. */
const LONGEST = 4;
const CRITICAL_COLOR = 0xffeb04;

/** Hits that will be told in one number. */
interface Sum {
  x: number;
  y: number;
  taken: number;
  isCrit: boolean;
  color: number;
  isSum: boolean;
  /** Seconds until it is told. */
  left: number;
}

interface Look {
  /** In the arena's units, of which the screen shows 2.19 on a pixel. */
  size: number;
  outline: number;
  outlineColor: number;
  /** Degrees. */
  angle: number;
  opacity: number;
}

const looks = {
  sum: { size: 56, outline: 6, outlineColor: 0x2a2320, angle: 0, opacity: 255 },
  plain: { size: 48, outline: 5, outlineColor: 0x2a2320, angle: 0, opacity: 255 },
  critical: { size: 90, outline: 10, outlineColor: 0x6e1c14, angle: 6, opacity: 255 },
} satisfies Record<string, Look>;

/** With so many numbers in the air, hits that fall together near one another become one; with so many, none is added. */
const EASY = 7;
const READABLE = 18;
/** Seconds in which, and distance within which, they count as one. */
const TOGETHER = 0.25;
const NEAR = 240;

/** From the middle of the hero to the numbers that make way for him, and the heights at which they would rise over him. */
const ROOM = 180;
const LOWEST = -260;
const HIGHEST = 230;
/** Half the width of his bar, and what of his height stays free when he runs into a number. */
const BODY = 100;
const FEET = -30;
const BAR = 330;

/** Seconds in which a number grows, and for which it then stays; a critical one jumps out. */
const GROWING = 0.4;
const CRITICAL_GROWING = 0.2;
const WHOLE = 0.6;
const RISING = 0.25;
const FADING = 0.25;

/** Lets the numbers of damage pop up over whoever was hit; its node holds them. */
export class FloatTextMag_Kelm extends Component {
  static ins: FloatTextMag_Kelm;

  /** In the air. */
  currFloatTextCount = 0;
  private readonly sums: Sum[] = [];
  /** Each label keeps the way it went first. */
  private readonly motions = new WeakMap<Node, Tween<Node>>();

  override onLoad(): void {
    FloatTextMag_Kelm.ins = this;
  }

  override update(dt: number): void {
    if (Data.isGamePause) return;
    for (const sum of this.sums) sum.left -= dt;
    // those that began first are told first
    while (this.sums[0] && this.sums[0].left <= 0) this.tell(this.sums.shift() as Sum);
  }

  /** Numbers step back with the weapons, but have to be read. */
  override paint(painter: Painter): void {
    painter.fadeAll(Math.sqrt(Modesty.seen));
  }

  /** After all have moved. */
  override lateUpdate(): void {
    for (const number of this.node.children) makeWay(number);
  }

  /**
   * What an enemy loses. Who strikes twenty at once reads a few large numbers, not twenty that cover each other; those
   * beyond the screen take nobody's place.
   */
  count(taken: number, x: number, y: number, isCrit: boolean, color = 0xffffff): void {
    if (!contains(Data.ScreenRect, x, y)) return;
    const sum = this.sumNear(x, y, isCrit, color);
    if (sum) {
      // a bomb takes from everybody the same, which is no sum
      if (taken < Config.Num_NuclearBombPower) sum.taken += taken;
      sum.isSum = true;
    } else {
      const first = { x, y, taken, isCrit, color, isSum: false, left: TOGETHER };
      if (this.currFloatTextCount < EASY) this.tell(first);
      else this.sums.push(first);
    }
  }

  private sumNear(x: number, y: number, isCrit: boolean, color: number): Sum | null {
    for (const sum of this.sums) {
      if (sum.isCrit !== isCrit || sum.color !== color) continue;
      if ((sum.x - x) ** 2 + (sum.y - y) ** 2 < NEAR ** 2) return sum;
    }
    return null;
  }

  private tell({ taken, x, y, isCrit, color, isSum }: Sum): void {
    if (this.currFloatTextCount >= READABLE) return;
    if (isCrit) this.onShowDamageFloatText_Cirt(String(taken), x, y);
    else this.show(String(taken), x, y, color, isSum ? looks.sum : looks.plain, GROWING);
  }

  onShowDamageFloatText(text: string, x: number, y: number, color = 0xffffff): void {
    this.show(text, x, y, color, looks.plain, GROWING);
  }

  onShowDamageFloatText_Cirt(text: string, x: number, y: number, _color?: number): void {
    this.show(text, x, y, CRITICAL_COLOR, looks.critical, CRITICAL_GROWING);
  }

  onRecoveryFloatText(node: Node): void {
    this.currFloatTextCount--;
    NodePoolManager.getInstance().recoveryNode(Asset.APK_Obj_FloatText, node);
  }

  private show(text: string, x: number, y: number, color: number, look: Look, growing: number): void {
    if (this.currFloatTextCount >= Config.MaxFloatTextCount) return;
    const node = NodePoolManager.getInstance().getNodeNotNull(Asset.APK_Obj_FloatText);
    const label = node?.getComponent(Label);
    if (!node || !label) return;
    label.fontSize = look.size;
    label.outline = look.outline;
    label.outlineColor = look.outlineColor;
    label.text = StringUtils.numberDispose(whole(text), LONGEST);
    node.color = color;
    node.angle = look.angle;
    node.opacity = look.opacity;
    node.scale = 0;
    node.setPosition(besideHero(x, y), y);
    this.node.addChild(node);
    this.currFloatTextCount++;
    this.motionOf(node, growing).start();
  }

  private motionOf(node: Node, growing: number): Tween<Node> {
    let motion = this.motions.get(node);
    if (!motion) {
      motion = tween(node)
        .parallel(
          tween(node)
            .to(growing, { scale: getRandomInt(90, 110) / 100 }, "backOut")
            .delay(WHOLE - growing)
            .to(FADING, { opacity: 0, scale: 0 }),
          tween(node).by(RISING, { x: getRandomInt(-80, 80), y: getRandomInt(140, 200) }),
        )
        .call(() => this.onRecoveryFloatText(node));
      this.motions.set(node, motion);
    }
    return motion;
  }
}

/** Whoever fights in the thick of a crowd must still see the hero. */
function besideHero(x: number, y: number): number {
  const aside = x - Data.PlayerNode.x;
  const height = y - Data.PlayerNode.y;
  if (Math.abs(aside) >= ROOM || height < LOWEST || height > HIGHEST) return x;
  return x - aside / 2 + (aside < 0 ? -ROOM : ROOM);
}

/** The hero pushes aside what is still in the air. */
function makeWay(number: Node): void {
  const { x, y } = Data.PlayerNode;
  if (number.y < y + FEET || number.y > y + BAR) return;
  const aside = number.x - x;
  const room = BODY + (number.width * number.scale) / 2;
  if (Math.abs(aside) < room) number.x = x + (aside < 0 ? -room : room);
}

/** Health that was healed may come with a fraction, which would be counted as digits. */
const whole = (text: string): string => (text.includes(".") ? String(Math.round(Number(text))) : text);
