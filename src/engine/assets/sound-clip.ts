import { hasSides, lengthOf, type Recipe } from "../sound/recipe";

/** A sound as the numbers it is made from; the page turns them into samples before it is first heard. */
export class SoundClip {
  /** Seconds, known without making it. */
  readonly length: number;
  /** A tune goes on and on: its samples are made while it is heard. */
  readonly isMusic: boolean;

  constructor(readonly recipe: Recipe) {
    this.length = lengthOf(recipe);
    this.isMusic = hasSides(recipe);
  }
}
