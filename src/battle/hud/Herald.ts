import { type ClipPlayer, Component, type Label, type Node } from "#engine";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";

/** Seconds for which the same is not said again. */
const SILENCE = 40;

/** Calls out below the clock who or what is coming. */
export class Herald extends Component {
  lbl_words!: Label;
  /** The sign that hangs on the health bar of an elite, too. */
  seal!: Node;
  player!: ClipPlayer;
  private seconds = SILENCE;

  override onEnable(): void {
    Messages.onHerald.heardBy(this, this.call);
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
}
