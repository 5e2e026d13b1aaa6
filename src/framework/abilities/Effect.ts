import type { AbilityHolder } from "./AbilityHolder";

/** Something that is done to somebody, at once or frame by frame. */
export abstract class Effect<Args extends unknown[] = []> {
  /** To whom. */
  declare gasCom: AbilityHolder;
  readonly tags: readonly string[] = [];

  abstract immediately(...args: Args): void;
  abstract duration(dt: number): void;
  /** Makes it as good as new, on its way back to where the next one is taken from. */
  abstract reset(): void;
}
