import type { Sprite, SpriteFrame } from "#engine";
import { SkillConfigMap } from "../../data/Config_Kelm";
import { DropItemType as Drop } from "../../data/Enums_Kelm";
import { AssetLoader_Kelm } from "../../framework/assets/AssetLoader_Kelm";

/** What cards tell apart by their colour. */
export type SkillKind = "passive" | "weapon" | "super" | "drop";

export function kindOf(id: number): SkillKind {
  if (id < 100) return "drop";
  if (id < 200) return "passive";
  return id < 300 ? "weapon" : "super";
}

const drops = new Map<number, string>([
  [Drop.Chichen, "烧鸡"],
  [Drop.AlchemyPullet, "钥匙"],
]);

export const nameOf = (id: number): string => SkillConfigMap.get(id)?.skillName ?? drops.get(id) ?? "铜钱";

/** What a level of a skill brings; super forms have one, and whatever lies beyond the last is the last. */
export function describe(id: number, level: number): string {
  const texts = SkillConfigMap.get(id)?.skillDescArr ?? [];
  return texts[Math.min(level, texts.length) - 1] ?? "";
}

/** The newest wish of each sprite: a picture that comes late must not cover it. */
const wishes = new WeakMap<Sprite, number>();

/** Shows the icon of a skill or item; a super form without one has that of its weapon. */
export async function showIcon(sprite: Sprite, id: number): Promise<void> {
  wishes.set(sprite, id);
  const frame = (await iconOf(id)) ?? (id > 300 ? await iconOf(id - 100) : null);
  if (sprite.isValid && wishes.get(sprite) === id) sprite.spriteFrame = frame;
}

const iconOf = (id: number): Promise<SpriteFrame | null> => AssetLoader_Kelm.getSpriteFrame_itemIcon(id);
