/** Of the gunner when a level begins: health, and seconds between two triggers, at rest and in a burst. */
const playerdata = { maxhp: 100, atkhz1: 0.1, atkhz2: 0.05 };

export enum Buff {
  MaxHp = 0,
  Heal = 1,
  SlowZombies = 2,
  Ammunition = 3,
  AttackSpeed = 4,
  DropSpeed = 5,
}

export interface BuffCard {
  type: Buff;
  /** 1 for gold. */
  lv: 0 | 1;
  weight: number;
  num: number;
  nummessage: string;
  message: string;
  icon_spid: number;
  /** 1 for what slows the enemy down. */
  symbol_spid: 0 | 1;
}

type Amount = readonly [nummessage: string, num: number];

/** A normal card and its golden twin. */
const pair = (type: Buff, message: string, icon_spid: number, normal: Amount, gold: Amount): BuffCard[] =>
  ([normal, gold] as const).map(([nummessage, num], lv) => ({
    type,
    lv: lv === 0 ? 0 : 1,
    weight: lv === 0 ? 50 : 1,
    num,
    nummessage,
    message,
    icon_spid,
    symbol_spid: type === Buff.SlowZombies ? 1 : 0,
  }));

const buffdata: readonly BuffCard[] = [
  ...pair(Buff.MaxHp, "最大生命值", 2, ["+10", 10], ["+30", 30]),
  ...pair(Buff.Heal, "回复主角血量", 1, ["+30%", 0.3], ["+100%", 1]),
  ...pair(Buff.SlowZombies, "降低敌人\n移动速度", 5, ["10%", 0.1], ["30%", 0.3]),
  ...pair(Buff.Ammunition, "增加子弹数量", 4, ["+10", 10], ["+30", 30]),
  ...pair(Buff.AttackSpeed, "增加攻击速度", 6, ["+2%", 0.02], ["+5%", 0.05]),
  ...pair(Buff.DropSpeed, "增加子弹\n掉落的速度", 3, ["3%", 0.03], ["10%", 0.1]),
];

export const lvQuorl_Playerdata = {
  playerdata,
  buffdata,
  /** The gold ones. */
  buffdata2: buffdata.filter(({ lv }) => lv === 1),
  /** The others. */
  buffdata3: buffdata.filter(({ lv }) => lv === 0),
};
