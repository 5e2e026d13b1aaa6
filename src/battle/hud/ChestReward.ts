import { Component, type Label, type Node, type Sprite } from "#engine";
import type { BoxReward } from "../../data/BattleRules";
import { DropItemType as Drop } from "../../data/Enums_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { writeInLines } from "./inLines";
import type { SkillStarNode_Kelm } from "./SkillStarNode_Kelm";
import { type CardKind, cardKindOf, describe, nameOf, showIcon } from "./skillLook";

const FRAMES: Record<CardKind, string> = {
  passive: "ui/prize_passive",
  weapon: "ui/prize_weapon",
  drop: "ui/prize_drop",
  super: "ui/prize_super",
};
const TINTS: Record<CardKind, number> = { passive: 0x8fd0b4, weapon: 0x8cc4ec, drop: 0xc79be6, super: 0xffd36e };
const INKS: Record<CardKind, number> = { passive: 0x235447, weapon: 0x1b3a58, drop: 0x4a2b66, super: 0x7a3f10 };
/** How many stars a heap of coins is worth. */
const COIN_STARS = new Map<number, number>([
  [Drop.Coin_1, 1],
  [Drop.Coin_2, 3],
  [Drop.Coin_3, 5],
]);

/** Tells the player what he has won from a chest. */
export class ChestReward extends Component {
  bg!: Sprite;
  /** Behind the icon. */
  tint!: Node;
  icon!: Sprite;
  lbl_name!: Label;
  lbl_desc!: Label;
  starNode!: SkillStarNode_Kelm;

  /** For something that the hero already has. */
  show({ rewardId: id, rewardCount: count }: BoxReward): void {
    const kind = cardKindOf(id);
    const level = Data.SkillStateMap.get(id) ?? 1;
    this.bg.frame = FRAMES[kind];
    this.tint.color = TINTS[kind];
    void showIcon(this.icon, id);
    this.lbl_name.text = nameOf(id);
    this.lbl_name.node.color = INKS[kind];
    if (kind !== "drop") writeInLines(this.lbl_desc, describe(id, level));
    else this.lbl_desc.text = id === Drop.AlchemyPullet ? `获得${count}把钥匙` : `获得${count}个铜钱`;
    if (kind === "super") this.starNode.onRefreshForSuperWeapon(false);
    else this.starNode.onRefresh(kind === "drop" ? (COIN_STARS.get(id) ?? count) : level, false);
  }
}
