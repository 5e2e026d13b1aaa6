import type { ClipPlayer, Label, Node, Sprite } from "#engine";
import { AssetLoader_Kelm } from "../assets/AssetLoader_Kelm";

/** Qualities from this one on shine. */
const PRECIOUS = 3;
/** Of names on the dark panels, by quality. */
const NAME_COLORS = [0xffffff, 0x8df640, 0x4ff2fc, 0xef86fe, 0xfcd14d, 0xfe6262];

/** The frame round a thing, and its shine, which has a clip for each quality that shines. */
export function showQuality(quality: number, frame: Sprite, shine: ClipPlayer): void {
  AssetLoader_Kelm.setItemBg(frame, quality);
  shine.node.opacity = quality >= PRECIOUS ? 255 : 0;
  if (quality >= PRECIOUS) shine.play(`ani_eqmK_${quality}`);
}

/** A dark panel that explains a thing: the name has its colour, and of the grounds one is for the qualities up to 2. */
export function colorPanel(quality: number, name: Label, grounds: readonly Node[]): void {
  name.node.color = NAME_COLORS[quality] ?? 0xffffff;
  const ground = Math.max(0, Math.min(quality - 2, grounds.length - 1));
  grounds.forEach((node, i) => {
    node.active = i === ground;
  });
}
