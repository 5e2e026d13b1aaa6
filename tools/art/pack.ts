import sharp from "sharp";
import type { ArtManifest, FrameRow } from "../../src/engine/assets/art";
import type { Cutout } from "./draw";
import { layOut, type Sheet } from "./lay-out";

export interface Atlas extends Pick<ArtManifest, "textures" | "frames"> {
  files: Record<string, Uint8Array>;
}

/** Room between two pictures, half of it for the edge of each. */
const GAP = 4;

/** Packs pictures into as few textures as they need. */
export async function pack(name: string, cutouts: readonly Cutout[]): Promise<Atlas> {
  const atlas: Atlas = { textures: [], frames: {}, files: {} };
  const boxes = cutouts.map((cutout) => ({
    cutout,
    width: cutout.width + GAP,
    height: cutout.height + GAP,
  }));
  for (const [i, sheet] of layOut(boxes).entries()) {
    const file = `${name}-${i}.webp`;
    const { width, height } = sheet;
    atlas.textures.push({ file, width, height });
    for (const { box, x, y } of sheet.places) {
      const { path, width: w, height: h, row } = box.cutout;
      atlas.frames[path] = [i, x + GAP / 2, y + GAP / 2, w, h, ...row] as FrameRow;
    }
    atlas.files[file] = await sharp(paint(sheet), { raw: { width, height, channels: 4 } })
      .webp({ quality: 85, smartSubsample: true })
      .toBuffer();
  }
  return atlas;
}

function paint(sheet: Sheet<{ cutout: Cutout }>): Uint8Array {
  const sheetPixels = new Uint8Array(sheet.width * sheet.height * 4);
  for (const { box, x, y } of sheet.places) {
    const { width, height, pixels } = box.cutout;
    // Its outermost pixels are repeated around it, so that tiles meet without a seam.
    for (let row = -1; row <= height; row++) {
      const from = Math.min(height - 1, Math.max(0, row)) * width * 4;
      const line = pixels.subarray(from, from + width * 4);
      const to = ((y + 1 + row) * sheet.width + x + 1) * 4;
      sheetPixels.set(line, to);
      sheetPixels.set(line.subarray(0, 4), to - 4);
      sheetPixels.set(line.subarray(-4), to + width * 4);
    }
  }
  return sheetPixels;
}
