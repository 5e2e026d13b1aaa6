import { registerBundles } from "../../src/bundles";
import { assets } from "../../src/engine/assets/assets";
import { SoundClip } from "../../src/engine/assets/sound-clip";
import { MOST_BYTES } from "../../src/engine/page/stream";
import { render } from "../../src/engine/sound/render";

/** How much a page keeps of samples: all effects, and what has been made of a tune and of the one that gives way to it. */
export async function tellMemory(): Promise<string> {
  registerBundles();
  const bundle = await assets.loadBundle("music");
  const clips = bundle.list("", SoundClip).map((path) => bundle.peek(path, SoundClip) as SoundClip);
  const effects = [...new Set(clips)].filter(({ isMusic }) => !isMusic);
  const bytes = effects.reduce((sum, { recipe }) => sum + (render(recipe)[0] as Float32Array).byteLength, 0);
  const [ofEffects, ofMusic] = [bytes, 2 * MOST_BYTES].map((bytes) => (bytes / 1e6).toFixed(1));
  return `samples that are kept: ${ofEffects} MB of effects, at most ${ofMusic} MB of music`;
}
