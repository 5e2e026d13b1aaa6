import { hasSides, lengthOf, type Recipe } from "../sound/recipe";

/** A sound as the numbers it is made from; the page turns them into samples before it is first heard. */
export class SoundClip {
  /** Seconds, known without making it. */
  readonly length: number;
  /** A tune is large: its samples are made only when it is played. */
  readonly isMusic: boolean;

  constructor(readonly recipe: Recipe) {
    this.length = lengthOf(recipe);
    this.isMusic = hasSides(recipe);
  }
}
