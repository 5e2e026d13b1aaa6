import { BubblingEvent, type ClipPlayer, type Node } from "#engine";
import type { EquipmentData } from "../../data/EquipmentData";
import { AudioMag } from "../../framework/audio/AudioMag";
import { answerTaps } from "../../framework/widgets/answerTaps";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { Piece } from "./Piece";

export const SHOW_DETAIL = "EquipmentNode_Kelm_ON_SHOW_DETAIL";

/** Sent upwards by a slot that was tapped, with what is worn there. */
export class ShowDetail extends BubblingEvent {
  constructor(readonly item: EquipmentData) {
    super(SHOW_DETAIL);
  }
}

/** A slot of the hero, with what he wears there. */
export class EquipmentNode_Kelm extends Piece {
  type = 0;
  /** Says what belongs here. */
  i_type!: Node;
  /** Runs when something new was put on. */
  ani_change!: ClipPlayer;

  override onLoad(): void {
    answerTaps(this.node, this.onTap, this, "single", "quiet");
  }

  /** Level 0 is an empty slot. */
  onRefresh(quality: number, lv: number, isChanged = false): void {
    const { type } = this;
    this.show(lv > 0 ? { type, quality, lv } : null);
    this.i_type.active = lv === 0;
    if (isChanged) this.ani_change.play();
  }

  private onTap(): void {
    const item = LocalDataManager_Kelm.getInstance().playerData.equipmentDataArr[this.type];
    if (!item) return;
    AudioMag.getInstance().click();
    this.node.dispatch(new ShowDetail(item));
  }
}
