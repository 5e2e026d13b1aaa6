import { assets, SoundClip, sound } from "#engine";

/** Plays an effect by its path. */
export function hear(path: string): void {
  const clip = assets.find(path, SoundClip);
  if (clip) sound.play(clip);
}
