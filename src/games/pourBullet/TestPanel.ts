import { Component, type Label, type Node, type ProgressBar, TOUCH_MOVE, TOUCH_START, type TouchEvent } from "#engine";
import { allowCheats } from "../shared/cheats";
import { lvQuorl_LevelCtrl } from "./lvQuorl_LevelCtrl";

/** The fewest bullets that may fall at once, and how many more the slider allows. */
const UPPER = { least: 100, more: 200 };

/** Tells whoever makes a level what the gunner has left, and lets him change how many bullets may fall at once. */
export class TestPanel extends Component {
  /** The gunner's ammunition. */
  testlabel!: Label;
  testSlider!: Node;
  upper!: ProgressBar;
  num!: Label;
  private ishowtest = false;

  override onLoad(): void {
    for (const type of [TOUCH_START, TOUCH_MOVE]) this.testSlider.on(type, this.changebulletmaxupper, this);
    allowCheats(this, {
      Numpad1: () => console.log(lvQuorl_LevelCtrl.ins.game.enemyList),
      Numpad2: () => {
        this.ishowtest = !this.ishowtest;
        this.testlabel.node.active = this.testSlider.active = this.ishowtest;
      },
    });
  }

  override update(): void {
    if (this.ishowtest) this.refresshootbulletscount();
  }

  private refresshootbulletscount(): void {
    this.testlabel.text = String(lvQuorl_LevelCtrl.ins.game.shootbulletscount);
  }

  private changebulletmaxupper({ touch }: TouchEvent): void {
    const { testSlider, upper, num } = this;
    upper.progress = Math.max(0, Math.min(1, testSlider.toLocal(touch.x, touch.y).x / testSlider.width + 0.5));
    const most = Math.floor(UPPER.least + UPPER.more * upper.progress);
    lvQuorl_LevelCtrl.ins.game.machine.bulletmaxupper = most;
    num.text = String(most);
  }
}
