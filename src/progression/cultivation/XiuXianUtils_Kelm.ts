import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { InfoType_Kelm as Info } from "../../data/Enums_Kelm";
import type { PlayerData_Kelm } from "../../data/PlayerData_Kelm";
import { scoreOf } from "../attributes";

/** Knows how cultivation strengthens the hero. */
// biome-ignore lint/complexity/noStaticOnlyClass: everybody reaches the rules through this name
export class XiuXianUtils_Kelm {
  /** What each level raises. */
  static readonly infoTypeArr: readonly Info[] = [Info.HP, Info.DamagePoint, Info.Armor];

  /** What a level has brought to the attribute at a place of the list. */
  static getInfoValueByIndex(index: number, lv: number): number {
    const row = Config.XiuXianConfig[lv - 1];
    return (row && [row.info_1, row.info_2, row.info_3][index]) ?? 0;
  }

  static getInfoValueByInfoType(type: Info, { xiuXianData: [lv] }: PlayerData_Kelm): number {
    return XiuXianUtils_Kelm.getInfoValueByIndex(XiuXianUtils_Kelm.infoTypeArr.indexOf(type), lv);
  }

  static getTotalScore(player: PlayerData_Kelm): number {
    const scores = XiuXianUtils_Kelm.infoTypeArr.map((type) =>
      scoreOf(type, XiuXianUtils_Kelm.getInfoValueByInfoType(type, player)),
    );
    return scores.reduce((sum, score) => sum + score, 0);
  }
}
