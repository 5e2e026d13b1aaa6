import { Component, type Label } from "#engine";
import { HpBarNode_Kelm } from "../../framework/widgets/HpBarNode_Kelm";
import { read } from "../../games/wallDefence/BlackBoard_TF2_Kelm_Moreplay";
import { TF2_BBType as BB } from "../../games/wallDefence/Enum_TF2_Kelm_MorePlay";

/** Writes on an enemy's bar how much he can still bear. */
export class HealthCount extends Component {
  label!: Label;

  override lateUpdate(): void {
    const owner = this.node.getComponent(HpBarNode_Kelm)?.targetNode;
    this.label.text = owner ? String(Math.ceil(read(owner, BB.HP))) : "";
  }
}
