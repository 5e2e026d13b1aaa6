import { Label, type Node } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import type { InfoType_Kelm } from "../../data/Enums_Kelm";
import { EquipmentData } from "../../data/EquipmentData";
import type { PlayerData_Kelm } from "../../data/PlayerData_Kelm";
import type { PlayerLvAndEquipmentInfoData } from "../../data/sheetRows";
import { onSheet } from "../../framework/sheets/onSheet";
import { RandomUtils } from "../../framework/utils/RandomUtils";
import { HIGHEST_LEVEL, heroLevels } from "../heroLevels";
import { QUALITIES, SLOTS } from "./grades";

/** The finest that a box can hold. */
const BEST = 4;
/** After the last of the best, none comes in so many boxes, and one for certain after so many. */
const BEST_NOT_BEFORE = 11;
const BEST_AT_LAST = 30;

/** The index of one entry. */
function draw(entries: readonly { weight: number }[]): number {
  const picked = RandomUtils.pickByWeight([...entries.entries()], ([, { weight }]) => weight);
  return picked?.[0] ?? 0;
}

const totalOf = (entries: readonly { weight: number }[]): number =>
  entries.reduce((sum, { weight }) => sum + weight, 0);

/** Makes the equipment that boxes hold, and finds words and colours for it. */
// biome-ignore lint/complexity/noStaticOnlyClass: everybody reaches the equipment's rules through this name
export class EquipmentUtils_Kelm {
  /** Usual values of equipment, by level − 1. */
  private static levels: readonly PlayerLvAndEquipmentInfoData[] = heroLevels();

  static onInitEquipmentInfoConfig(rows: readonly PlayerLvAndEquipmentInfoData[]): void {
    EquipmentUtils_Kelm.levels = rows;
  }

  // ---- drawing ----

  static getEquipmentInfoTypeArr(slot: number): InfoType_Kelm[] {
    return [...(SLOTS[slot]?.infos ?? [])];
  }

  static getRandomEquipmentType(): number {
    return draw(SLOTS);
  }

  /** The timer counts the boxes since the last piece of the best quality. */
  static getRandomQuality(timer: number): number {
    const quality = draw(QUALITIES);
    if (quality === BEST) return timer < BEST_NOT_BEFORE ? BEST - 1 : BEST;
    return timer >= BEST_AT_LAST ? BEST : quality;
  }

  static getRandomLv(lv: number): number {
    return RandomUtils.getRandomInt(Math.max(1, lv - 1), Math.min(HIGHEST_LEVEL, lv + 1));
  }

  static getInfoOffsetValue(quality: number, usual: number): number {
    const [low, high] = QUALITIES[quality]?.band ?? [100, 100];
    return Math.ceil((usual * RandomUtils.getRandomInt(100 * low, 100 * high)) / 10000);
  }

  static isHighestQuality(quality: number): boolean {
    return quality >= BEST;
  }

  static getRandomEquipment(lv: number, timer: number): EquipmentData {
    const item = new EquipmentData();
    item.type = EquipmentUtils_Kelm.getRandomEquipmentType();
    item.quality = EquipmentUtils_Kelm.getRandomQuality(timer);
    item.lv = EquipmentUtils_Kelm.getRandomLv(lv);
    item.infoTypeArr = EquipmentUtils_Kelm.getEquipmentInfoTypeArr(item.type);
    const usual = EquipmentUtils_Kelm.levels[item.lv - 1];
    item.infoValueArr = (SLOTS[item.type]?.columns ?? []).map((column) =>
      EquipmentUtils_Kelm.getInfoOffsetValue(item.quality, usual?.[column] ?? 0),
    );
    return item;
  }

  /** Many boxes at once are worth more to a beginner. */
  static getEquipmentLv(count: number, lv: number): number {
    return count >= 50 && lv <= 10 ? Math.floor(4 * Math.log(lv) + 3) : lv;
  }

  static onMultiSummon(count: number, player: PlayerData_Kelm): EquipmentData[] {
    const lv = EquipmentUtils_Kelm.getEquipmentLv(count, player.lv);
    return Array.from({ length: count }, () => EquipmentUtils_Kelm.openBox(player, lv));
  }

  /** Counts as soon as the piece is known, whatever the player does with it. */
  static openBox(player: PlayerData_Kelm, lv: number): EquipmentData {
    const item = EquipmentUtils_Kelm.getRandomEquipment(lv, player.alchemyTimer);
    player.alchemyTotalTime++;
    player.alchemyTimer = EquipmentUtils_Kelm.isHighestQuality(item.quality) ? 0 : player.alchemyTimer + 1;
    return item;
  }

  // ---- words and colours ----

  static getEquipmentTypeDescByType(slot: number): string {
    return SLOTS[slot]?.word ?? "未知部位";
  }

  static getEquipmentQualityDesc(quality: number): string {
    return QUALITIES[quality]?.word ?? "异常的";
  }

  /** Every ten levels the equipment looks different: 1 to 6. */
  static getEquipmentLvIndex(lv: number): number {
    return Math.min(6, Math.ceil(lv / 10));
  }

  static getEquipmentName(slot: number, lv: number): string {
    return SLOTS[slot]?.names[EquipmentUtils_Kelm.getEquipmentLvIndex(lv) - 1] ?? "装备";
  }

  static getEquipmentFullName(slot: number, lv: number, quality: number): string {
    return EquipmentUtils_Kelm.getEquipmentQualityDesc(quality) + EquipmentUtils_Kelm.getEquipmentName(slot, lv);
  }

  static setEquipmentNameLabelNodeColor(node: Node, quality: number): void {
    const look = QUALITIES[quality];
    const label = node.getComponent(Label);
    if (!look || !label) return;
    node.color = look.color;
    label.outlineColor = look.outlineColor;
  }

  /** How likely each quality and each slot is. */
  static getBoxProbStr(): string {
    const share = (weight: number, all: typeof SLOTS | typeof QUALITIES): string => {
      const percent = ((100 * weight) / totalOf(all)).toFixed(2);
      return `${percent.length < 5 ? "  " : ""}${percent}%`;
    };
    const qualities = QUALITIES.filter(({ weight }) => weight > 0);
    const lines = qualities.map(({ word, weight }) => `${word}：${share(weight, QUALITIES)}\n`);
    const slots = SLOTS.map(({ word, weight }, i) => `${word}：${share(weight, SLOTS)}${i % 2 === 0 ? "　　" : "\n"}`);
    return `[品质概率]\n${lines.join("")}\n[部位概率]\n${slots.join("")}`;
  }
}

onSheet(Asset.APK_JsonPath_PlayerLvAndEquipmentInfoConfig, EquipmentUtils_Kelm.onInitEquipmentInfoConfig);
