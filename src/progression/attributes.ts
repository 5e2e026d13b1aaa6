import { InfoType_Kelm as Info } from "../data/Enums_Kelm";

/** What an attribute is called, and what one point of it counts in the combat power. */
export const attributes: ReadonlyMap<Info, { readonly name: string; readonly score: number }> = new Map([
  [Info.DamagePoint, { name: "攻　　击", score: 15 }],
  [Info.HP, { name: "血　　量", score: 8 }],
  [Info.Armor, { name: "防　　御", score: 7 }],
  [Info.MoveSpeed, { name: "移动速度", score: 4 }],
  [Info.RestoreLife, { name: "生命恢复", score: 4 }],
  [Info.ExpBonus, { name: "修为加成", score: 2 }],
  [Info.Lucky, { name: "探宝加成", score: 2 }],
  [Info.CritProb, { name: "暴击概率", score: 0 }],
  [Info.CritPowerBonus, { name: "暴击伤害", score: 0 }],
  [Info.InjuryFree_range, { name: "远程免伤", score: 0 }],
  [Info.InjuryFree_melee, { name: "近战免伤", score: 0 }],
]);

/** What so much of an attribute counts in the combat power. */
export const scoreOf = (type: Info, value: number): number => value * (attributes.get(type)?.score ?? 0);
