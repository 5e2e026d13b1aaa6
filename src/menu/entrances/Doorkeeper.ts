import { Component } from "#engine";
import { RedPointManager_Kelm } from "../dots/RedPointManager_Kelm";
import { Entrance } from "./Entrance";

/** Seconds between two looks at the rules. */
const INTERVAL = 0.25;

/** Lets all entrances below its node come and go by their rules, and tells where something waits. */
export class Doorkeeper extends Component {
  private entrances: readonly Entrance[] = [];

  override onLoad(): void {
    this.entrances = this.node.getComponentsInChildren(Entrance);
    this.look();
  }

  override onEnable(): void {
    this.schedule(this.look, INTERVAL);
  }

  private readonly look = (): void => {
    for (const entrance of this.entrances) {
      entrance.node.active = entrance.isOffered();
      if (entrance.dot) RedPointManager_Kelm.getInstance().showButton(entrance.dot, entrance.node.active);
      entrance.checkRedPoint();
    }
  };
}
