import { DropItemType } from "../../../data/Enums_Kelm";
import {
  type DropChoice,
  DropItemGroupConfigMap,
  type DropItemGroupData,
} from "../../../data/enemies/DropItemGroupConfigMap";
import type { EnemyDrop } from "../../../data/enemies/EnemyConfigRow";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { RandomUtils } from "../../../framework/utils/RandomUtils";

const loot: DropItemType[] = [];

/** What a fallen enemy leaves. The list is used again for the next one. */
export function rollDrops(drops: readonly EnemyDrop[]): readonly DropItemType[] {
  loot.length = 0;
  for (const { p: chance, i: id } of drops) {
    const group = DropItemGroupConfigMap.get(id);
    if (!group || RandomUtils.getRandomProbability_10000() >= chance + Data.PlayerGamingInfo.lucky) continue;
    const choice = choose(group);
    if (!choice) continue;
    const [type, , count = 1] = choice;
    for (let i = 0; i < count; i++) loot.push(type);
  }
  return loot;
}

/** A hero without knives around him gets the next thing in a knife's place, or nothing. */
function choose({ itemIdAndWeightArr: choices }: DropItemGroupData): DropChoice | undefined {
  let total = 0;
  for (const [, weight] of choices) total += weight;
  const draw = RandomUtils.getRandomInt(0, total - 1);
  let sum = 0;
  return choices.find(([type, weight]) => {
    sum += weight;
    return draw < sum && (type !== DropItemType.Weapon || Data.isEquipRotatingKnife);
  });
}
