import { type ClipPlayer, Component, type Label, type Node } from "#engine";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";

/** Seconds for which the same is not said again. */
const SILENCE = 40;

/** Calls out below the clock who or what is coming, and strikes out the names of leaders who have fallen. */
export class Herald extends Component {
  lbl_words!: Label;
  /** The sign that hangs on the health bar of an elite, too. */
  seal!: Node;
  player!: ClipPlayer;
  private seconds = SILENCE;

  override onEnable(): void {
    Messages.onHerald.heardBy(this, this.call);
    Messages.onTriumph.heardBy(this, this.strikeOut);
  }

  override update(dt: number): void {
    this.seconds += dt;
  }

  private call(words: string, isLeader: boolean): void {
    if (words === this.lbl_words.text && this.seconds < SILENCE) return;
    this.seconds = 0;
    this.lbl_words.text = words;
    this.seal.active = isLeader;
    this.player.play("call");
  }

  /** The plate of a boss tells his end. */
  private strikeOut(_: Node, name: string): void {
    if (!name) return;
    // who comes again is called again
    this.seconds = SILENCE;
    this.lbl_words.text = name;
    this.seal.active = true;
    this.player.play("strikeOut");
  }
}
