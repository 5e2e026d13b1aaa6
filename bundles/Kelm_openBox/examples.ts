import type { EquipmentData } from "../../src/data/EquipmentData";
import type { PlayerData_Kelm } from "../../src/data/PlayerData_Kelm";
import { EquipmentUtils_Kelm } from "../../src/progression/equipment/EquipmentUtils_Kelm";
import type { GetEquipmentDia_Kelm } from "../../src/progression/equipment/GetEquipmentDia_Kelm";
import type { MultiSummonHintDia_Kelm } from "../../src/progression/equipment/MultiSummonHintDia_Kelm";
import type { MultiSummonReplaceEquipmentDia_Kelm } from "../../src/progression/equipment/MultiSummonReplaceEquipmentDia_Kelm";
import type { MultiSummonRewardsDia_Kelm } from "../../src/progression/equipment/MultiSummonRewardsDia_Kelm";
import { example } from "../../src/stage/example";

const pieces = (count: number): EquipmentData[] =>
  Array.from({ length: count }, () => EquipmentUtils_Kelm.getRandomEquipment(10, 0));

const weaker = (piece: EquipmentData): EquipmentData => ({
  ...piece,
  lv: 3,
  infoValueArr: piece.infoValueArr.map((value) => Math.floor(value / 3)),
});

/** What lies in the boxes that were opened is read from the record. */
function open(player: PlayerData_Kelm, boxes: number): [] {
  player.summonedEquipment = pieces(boxes);
  return [];
}

export default {
  dia_getEquipment: example<GetEquipmentDia_Kelm>(() => {
    const [found = null] = pieces(1);
    return [found, found && weaker(found)];
  }),
  dia_multiSummonHint: example<MultiSummonHintDia_Kelm>(() => [50]),
  dia_multiSummonReplaceEquipment: example<MultiSummonReplaceEquipmentDia_Kelm>((player) => open(player, 30)),
  dia_multiSummonRewards: example<MultiSummonRewardsDia_Kelm>((player) => open(player, 10)),
};
