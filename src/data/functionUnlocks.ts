import { Config_Asset_Kelm as Assets } from "./Config_Asset_Kelm";
import { FunctionPreviewEnum as F } from "./Entities_Kelm";

/** What the preview says about a feature. */
export interface FunctionData {
  functionName: string;
  functionDes: string;
  /** The condition, in words. */
  functionUnlock: string;
  functionIconRes: string;
}

/** Features by the stage [chapter, stage], both from 1, that must be passed for them. */
export const Function_unlockConfig: ReadonlyMap<readonly [chapter: number, stage: number], readonly F[]> = new Map<
  readonly [number, number],
  readonly F[]
>([
  [
    [2, 1],
    [F.Function_beginnerGift, F.Function_standOver, F.Function_explore],
  ],
  [
    [2, 2],
    [F.Function_gongfa_levelup, F.Function_shifang],
  ],
  [
    [3, 1],
    [F.Function_thePass, F.Function_knifeDurability, F.Function_foxDate],
  ],
  [[3, 3], [F.Function_xiuxian]],
  [[4, 1], [F.Function_trial_bp]],
  [[4, 3], [F.Function_westSwim]],
  [[5, 3], [F.Function_langya]],
  [[6, 1], [F.Function_goldPig]],
  [[9, 3], [F.Function_timeLimitedActivity_shediao]],
  [[10, 3], [F.Function_shabao]],
]);

export const Function_descriptionConfig: ReadonlyMap<F, FunctionData> = new Map([
  [
    F.Function_beginnerGift,
    {
      functionName: "开服奖励",
      functionDes: "开服七日签到有礼",
      functionUnlock: "通关2-1解锁",
      functionIconRes: Assets.APK_SF_Function_beginnerGift,
    },
  ],
  [
    F.Function_standOver,
    {
      functionName: "试炼一波流",
      functionDes: "超武技能一波到底",
      functionUnlock: "通关2-1解锁",
      functionIconRes: Assets.APK_SF_Function_standOver,
    },
  ],
  [
    F.Function_explore,
    {
      functionName: "修行",
      functionDes: "挂机奖励快速领取",
      functionUnlock: "通关2-1解锁",
      functionIconRes: Assets.APK_SF_Function_explore,
    },
  ],
  [
    F.Function_gongfa_levelup,
    {
      functionName: "功法",
      functionDes: "技能学习升级成长",
      functionUnlock: "通关2-2解锁",
      functionIconRes: Assets.APK_SF_Function_gongfa_levelup,
    },
  ],
  [
    F.Function_shifang,
    {
      functionName: "市坊",
      functionDes: "游戏商城物资购买",
      functionUnlock: "通关2-2解锁",
      functionIconRes: Assets.APK_SF_Function_shifang,
    },
  ],
  [
    F.Function_thePass,
    {
      functionName: "通行证",
      functionDes: "达到目标奖励丰厚",
      functionUnlock: "通关3-1解锁",
      functionIconRes: Assets.APK_SF_Function_thePass,
    },
  ],
  [
    F.Function_knifeDurability,
    {
      functionName: "拼刀刀",
      functionDes: "金轮法王强度+1",
      functionUnlock: "通关3-1解锁",
      functionIconRes: Assets.APK_SF_Function_knifeDurability,
    },
  ],
  [
    F.Function_foxDate,
    {
      functionName: "九尾狐的馈赠",
      functionDes: "试炼入场券收集",
      functionUnlock: "通关3-1解锁",
      functionIconRes: Assets.APK_SF_Function_foxDate,
    },
  ],
  [
    F.Function_xiuxian,
    {
      functionName: "锻刀",
      functionDes: "锻造神兵提升属性",
      functionUnlock: "通关3-3解锁",
      functionIconRes: Assets.APK_SF_Function_xiuxian,
    },
  ],
  [
    F.Function_trial_bp,
    {
      functionName: "试炼之塔",
      functionDes: "背包搭配爬塔冲顶",
      functionUnlock: "通关4-1解锁",
      functionIconRes: Assets.APK_SF_Function_trial_bp,
    },
  ],
  [
    F.Function_westSwim,
    {
      functionName: "穿越西游",
      functionDes: "化身悟空大战群妖",
      functionUnlock: "通关4-3解锁",
      functionIconRes: Assets.APK_SF_Function_westSwim,
    },
  ],
  [
    F.Function_langya,
    {
      functionName: "神器琅琊",
      functionDes: "琅琊一击神鬼俱退",
      functionUnlock: "通关5-3解锁",
      functionIconRes: Assets.APK_SF_Function_langya,
    },
  ],
  [
    F.Function_goldPig,
    {
      functionName: "试炼抓金猪",
      functionDes: "抓住金猪金币多多",
      functionUnlock: "通关6-1解锁",
      functionIconRes: Assets.APK_SF_Function_goldPig,
    },
  ],
  [
    F.Function_timeLimitedActivity_shediao,
    {
      functionName: "射雕大侠",
      functionDes: "射雕英雄侠之大者",
      functionUnlock: "通关9-3解锁",
      functionIconRes: Assets.APK_SF_Function_timeLimitedActivity_shediao,
    },
  ],
  [
    F.Function_shabao,
    {
      functionName: "神器鲨爆",
      functionDes: "召唤狂鲨全屏攻击",
      functionUnlock: "通关10-3解锁",
      functionIconRes: Assets.APK_SF_Function_shabao,
    },
  ],
]);
