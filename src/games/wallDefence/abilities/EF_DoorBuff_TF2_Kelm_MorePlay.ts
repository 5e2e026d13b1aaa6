import type { Node } from "#engine";
import { BlackBoard_TF2_Kelm_Moreplay as BlackBoard } from "../BlackBoard_TF2_Kelm_Moreplay";
import { Door_TF2_Kelm_MorePlay } from "../Door_TF2_Kelm_MorePlay";
import { TF2_BBType as BB, TF2_DoorType as Door } from "../Enum_TF2_Kelm_MorePlay";
import { EF_NormalHit_TF2_Kelm_MorePlay } from "./EF_NormalHit_TF2_Kelm_MorePlay";
import { IEffect } from "./IEffect";
import { IGASComponent } from "./IGASComponent";

/** What each door changes, and the signs of one that helps and one that harms. */
const WORDS: Readonly<Record<Door, readonly [subject: string, helps: string, harms: string]>> = {
  [Door.SpeedAdd]: ["攻速", "+", "-"],
  [Door.SpeedMulti]: ["攻速", "X", "÷"],
  [Door.DamageAdd]: ["伤害", "+", "-"],
  [Door.DamageMulti]: ["伤害", "X", "÷"],
  [Door.BulletAdd]: ["弹道", "+", "-"],
};

const { ON_ADD_EFFECT } = IGASComponent.EventType;

/** Bullets don't harm a door: each that hits it raises its gift by one. */
export class EF_DoorBuff_TF2_Kelm_MorePlay extends IEffect {
  /** Bullets that have hit since the last frame. */
  private readonly _awaitCheckBuffList = new Set<Node>();

  override immediately(): void {
    this.gasCom.event.on(ON_ADD_EFFECT, this.onHit, this);
    this.showValue();
  }

  private onHit(effect: IEffect<never>, [, bullet]: [damage: number, bullet: Node]): void {
    if (!(effect instanceof EF_NormalHit_TF2_Kelm_MorePlay)) return;
    this.gasCom.removeEffect(effect);
    this._awaitCheckBuffList.add(bullet);
  }

  override duration(): void {
    const { size } = this._awaitCheckBuffList;
    if (size === 0) return;
    this._awaitCheckBuffList.clear();
    const { door, board } = this;
    if (!door?.isAlive || !board) return;
    const most = board.get(BB.BuffValueMax) ?? Number.POSITIVE_INFINITY;
    board.set(BB.BuffValueReward, Math.min((board.get(BB.BuffValueReward) ?? 0) + size, most));
    this.showValue();
    door.pulse();
  }

  override reset(): void {
    this.gasCom.event.off(ON_ADD_EFFECT, this.onHit, this);
    this._awaitCheckBuffList.clear();
  }

  private get door(): Door_TF2_Kelm_MorePlay | null {
    return this.gasCom.node.getComponent(Door_TF2_Kelm_MorePlay);
  }

  private get board(): BlackBoard | null {
    return this.gasCom.node.getComponent(BlackBoard);
  }

  private showValue(): void {
    const value = this.board?.get(BB.BuffValueReward) ?? 0;
    const [subject, helps, harms] = WORDS[(this.board?.get(BB.DoorType) ?? Door.SpeedAdd) as Door];
    this.door?.say(`${subject}${value >= 0 ? helps : harms}${Math.abs(value)}`, value >= 0);
  }
}
