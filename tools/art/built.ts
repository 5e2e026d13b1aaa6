import { existsSync, readdirSync, readFileSync } from "node:fs";
import type { ArtManifest, SkeletonSource } from "../../src/engine/assets/art";

const read = <T>(file: string): T => JSON.parse(readFileSync(file, "utf8"));

/** What was drawn for a bundle, also what comes only with a figure. */
export function readBuiltArt(bundle: string): Pick<ArtManifest, "textures" | "frames"> {
  const { textures, frames }: ArtManifest = read(`built/${bundle}/art.json`);
  const folder = `built/${bundle}/skeletons`;
  const files = existsSync(folder) ? readdirSync(folder, { recursive: true, encoding: "utf8" }) : [];
  const figures = files
    .filter((file) => file.endsWith(".json"))
    .map((file) => read<SkeletonSource>(`${folder}/${file}`));
  return { textures, frames: Object.assign(frames, ...figures.map((figure) => figure.frames)) };
}
