import type { EquipmentData } from "../../src/data/EquipmentData";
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

/** Some for each of the first slots. */
function offers(): EquipmentData[][] {
  const found = pieces(30);
  return [0, 1].map((slot) => found.filter(({ type }) => type === slot).slice(0, 3));
}

export default {
  dia_getEquipment: example<GetEquipmentDia_Kelm>(() => {
    const [found = null] = pieces(1);
    return [found, found && weaker(found)];
  }),
  dia_multiSummonHint: example<MultiSummonHintDia_Kelm>(() => [50]),
  dia_multiSummonReplaceEquipment: example<MultiSummonReplaceEquipmentDia_Kelm>(() => [offers(), pieces(6)]),
  dia_multiSummonRewards: example<MultiSummonRewardsDia_Kelm>(() => [pieces(10)]),
};
