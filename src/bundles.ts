import { type ArtManifest, assets, type BundleFiles, type FontWidths, setFontWidths, type Texture } from "#engine";

const indexes = import.meta.glob<BundleFiles>("../bundles/*/index.ts", { import: "files" });
const manifests = import.meta.glob<ArtManifest>("../built/*/art.json", { import: "default" });
const pictures = import.meta.glob<string>("../built/*/*.webp", { query: "?url", import: "default", eager: true });
const fonts = import.meta.glob<string>("../built/fonts/*.woff2", { query: "?url", import: "default", eager: true });
const widths = import.meta.glob<Record<string, FontWidths>>("../built/fonts/widths.json", {
  import: "default",
  eager: true,
});

/** Names all parts of the game, each loaded only when it is first needed. */
export function registerBundles(): void {
  for (const made of Object.values(widths)) setFontWidths(made);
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

export const fontAddresses = {
  sans: fonts["../built/fonts/sans.woff2"],
  brush: fonts["../built/fonts/brush.woff2"],
};
