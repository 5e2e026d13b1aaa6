import type { BackpackItemData } from "../../data/BackpackItem";
import { Config_Kelm as Config, GongfaConfigBPMap } from "../../data/Config_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";

const PURSE = 250;
const BRACER = 251;

/** How somebody packs, and which cards he takes. */
export interface Way {
  /** What an item is worth to him. */
  worth(item: BackpackItemData): number;
  /** He takes weaker things out, and lays everything down anew, where that makes room for better ones. */
  isThoughtful: boolean;
  /** The higher, the sooner a card is taken. */
  wish(card: number): number;
}

const strength = ({ type, lv }: BackpackItemData): number =>
  GongfaConfigBPMap.get(type)?.qualityPowerRatioArr[lv - 1] ?? 0;

/** A card for what he carries helps at once, and one for everything always does. */
function usefulCard(id: number): number {
  const card = Config.SkillConfigBPMap.get(id);
  if (!card) return Data.PlayerCurrHp < 0.4 * Data.PlayerGamingInfo.maxHp ? 9 : 0;
  const carried = [...(Data.backpackItemCompMap?.values() ?? [])].filter(
    ({ itemData }) => itemData.type === card.effectItemId,
  );
  const use = carried.reduce((sum, { itemData }) => sum + itemData.lv, 0);
  return card.effectItemId === 0 ? 1 + card.quality : use * (1 + card.quality);
}

/** Prefers some weapons to all others. */
const lover = (...types: number[]): Way => ({
  worth: (item) => {
    if (item.type === PURSE) return Data.wave < Data.maxWave - 1 ? 0.2 : 0;
    if (item.type === BRACER) return 0.5 + 0.5 * item.lv;
    return strength(item) * (types.length === 0 || types.includes(item.type) ? 1 : 0.4);
  },
  isThoughtful: true,
  wish: usefulCard,
});

/** Ways to play, by what they go after. */
export const ways = {
  whatever: { worth: () => 1, isThoughtful: false, wish: () => 0 },
  strongest: lover(),
  small: lover(203, 206),
  blades: lover(201, 205),
  thunder: lover(202, 207),
} as const satisfies Record<string, Way>;

export type WayName = keyof typeof ways;
