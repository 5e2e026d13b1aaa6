import { InfoType_Kelm as Info } from "../../data/Enums_Kelm";
import type { PlayerLvAndEquipmentInfoData } from "../../data/sheetRows";

/** One of the six places for equipment. */
interface Slot {
  word: string;
  /** How often a box holds something for it. */
  weight: number;
  /** What its pieces raise, and where the sheet has their values. */
  infos: readonly [first: Info, second: Info];
  columns: readonly [first: keyof PlayerLvAndEquipmentInfoData, second: keyof PlayerLvAndEquipmentInfoData];
  /** One for every ten levels. */
  names: readonly string[];
}

export const SLOTS: readonly Slot[] = [
  {
    word: "武器",
    weight: 30,
    infos: [Info.DamagePoint, Info.HP],
    columns: ["weapon_info1", "weapon_info2"],
    names: ["刀", "铁毛刀", "月光刀", "紫荆刀", "火焰刀", "金辉刀"],
  },
  {
    word: "上衣",
    weight: 30,
    infos: [Info.HP, Info.Armor],
    columns: ["top_info1", "top_info2"],
    names: ["初级僧衣", "中级僧衣", "高级僧衣", "金刚僧衣", "罗汉僧衣", "尊者僧衣"],
  },
  {
    word: "下装",
    weight: 20,
    infos: [Info.HP, Info.MoveSpeed],
    columns: ["pants_info1", "pants_info2"],
    names: ["粗布僧裤", "丝绸僧裤", "绒布僧裤", "金丝僧裤", "龙鳞僧裤", "佛光僧裤"],
  },
  {
    word: "戒指",
    weight: 10,
    infos: [Info.RestoreLife, Info.ExpBonus],
    columns: ["ring_info1", "ring_info2"],
    names: ["素心戒", "青莲戒", "蓝海戒", "青莲戒", "华严戒", "无上戒"],
  },
  {
    word: "玉佩",
    weight: 10,
    infos: [Info.ExpBonus, Info.Lucky],
    columns: ["pendant_info1", "pendant_info2"],
    names: ["佛光小佩", "佛心佩", "慈悲佩", "莲花宝佩", "袈裟瑞光", "佛光普照"],
  },
  {
    word: "鞋子",
    weight: 10,
    infos: [Info.MoveSpeed, Info.Lucky],
    columns: ["shoes_info1", "shoes_info2"],
    names: ["袈裟拖鞋", "罗汉布鞋", "绒布僧靴", "金丝僧靴", "紫荆僧靴", "佛光僧靴"],
  },
];

/** How fine a piece is. */
interface Quality {
  word: string;
  /** How often a box holds it. */
  weight: number;
  /** Lowest and highest value of its attributes, in percent of the usual one. */
  band: readonly [low: number, high: number];
  /** Of its name and of the line round it. */
  color: number;
  outlineColor: number;
}

export const QUALITIES: readonly Quality[] = [
  { word: "普通的", weight: 20, band: [100, 100], color: 0xffffff, outlineColor: 0x4f4e4e },
  { word: "精良的", weight: 35, band: [100, 120], color: 0x8df640, outlineColor: 0x272727 },
  { word: "优秀的", weight: 35, band: [120, 150], color: 0x32d0fe, outlineColor: 0x272727 },
  { word: "史诗的", weight: 9, band: [150, 190], color: 0xea7cfe, outlineColor: 0x272727 },
  { word: "传说的", weight: 1, band: [190, 240], color: 0xfee53c, outlineColor: 0x272727 },
  { word: "神话的", weight: 0, band: [240, 320], color: 0xfe5b45, outlineColor: 0x5b0503 },
];
