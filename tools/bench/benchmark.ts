/** A figure that `npm run bench` prints beside its limit. Each file `*.bench.ts` of this folder exports one. */
export interface Benchmark {
  name: string;
  /** Milliseconds a frame, on a machine where the yardstick takes 1 ms. */
  limit: number;
  /** The same for the worst frame in a hundred, where a hitch would be seen. */
  limitOfWorst?: number;
  prepare(): Prepared | Promise<Prepared>;
}

export interface Prepared {
  /** One frame. Where the measuring is done elsewhere, as in a page, it promises the milliseconds. */
  frame(): unknown;
  /** What was there to do, to be read beside the figure. */
  about?(): string;
  close(): void | Promise<void>;
}
