import { type ArtManifest, assets, type BundleFiles, type Texture } from "#engine";
import { registerFonts } from "./fonts";

const indexes = import.meta.glob<BundleFiles>("../bundles/*/index.ts", { import: "files" });
const manifests = import.meta.glob<ArtManifest>("../built/*/art.json", { import: "default" });
const pictures = import.meta.glob<string>("../built/*/*.webp", { query: "?url", import: "default", eager: true });

/** Names all parts of the game, each loaded only when it is first needed, and lets it measure its texts. */
export function registerBundles(): void {
  registerFonts();
  const names = [...Object.keys(indexes), ...Object.keys(manifests)].map((path) => path.split("/")[2] as string);
  for (const name of new Set(names)) {
    assets.register({
      [name]: async () => {
        const [files, art] = await Promise.all([
          indexes[`../bundles/${name}/index.ts`]?.(),
          manifests[`../built/${name}/art.json`]?.(),
        ]);
        return { files: files ?? {}, art: art ?? null };
      },
    });
  }
}

export const addressOf = ({ bundle, file }: Texture): string | null => pictures[`../built/${bundle}/${file}`] ?? null;
