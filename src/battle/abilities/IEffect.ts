import type { IGASComponent } from "./IGASComponent";

/** Something that is done to somebody, at once or frame by frame. */
export abstract class IEffect<Args extends unknown[] = []> {
  /** To whom. */
  declare gasCom: IGASComponent;
  readonly tags: readonly string[] = [];

  abstract immediately(...args: Args): void;
  abstract duration(dt: number): void;
  /** Makes it as good as new, on its way back to where the next one is taken from. */
  abstract reset(): void;
}
