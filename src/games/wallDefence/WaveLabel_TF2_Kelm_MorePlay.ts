import { Component, Label } from "#engine";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";

/** Says which wave is coming. */
export class WaveLabel_TF2_Kelm_MorePlay extends Component {
  override onLoad(): void {
    Messages.onRefreshWaveLabel.heardBy(this, this.show);
  }

  private show(wave: number): void {
    const label = this.node.getComponent(Label);
    if (label) label.text = `第${wave}波`;
  }
}
