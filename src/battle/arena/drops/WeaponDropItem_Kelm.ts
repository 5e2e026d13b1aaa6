import { Component, type Node } from "#engine";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { AudioMag } from "../../../framework/audio/AudioMag";
import { SOUND_GAP, spin } from "./arrivals";

/** A knife that whirls to the ground, for the ring around the hero. */
export class WeaponDropItem_Kelm extends Component {
  actNode!: Node;
  lightNode!: Node;

  override onEnable(): void {
    this.actNode.angle = 0;
    spin(this.actNode)
      .call(() => this.lightNode.emit("onShow"))
      .start();
    AudioMag.getInstance().playSound_intervalLimit(Config.SEF_Drop_Knife, SOUND_GAP);
  }
}
