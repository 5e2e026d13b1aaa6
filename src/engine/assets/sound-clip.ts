/** A sound as the numbers it is made from; the page turns them into samples when it is first loaded. */
export class SoundClip {
  constructor(
    /** Seconds, known without making it. */
    readonly length: number,
    readonly make: () => Float32Array,
  ) {}
}
