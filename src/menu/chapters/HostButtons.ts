import { Component } from "#engine";
import { platform } from "../../framework/platform/platform";

/** Where the game's host puts the buttons for what it offers. */
export class HostButtons extends Component {
  override onEnable(): void {
    platform.bringButtons(this.node);
  }
}
