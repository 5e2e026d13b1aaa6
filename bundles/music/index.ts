/** The effects, and the tunes of the first battle; all others come when they are first played. */
export const files = {
  ...import.meta.glob(["./**/*.sound.ts", "./bgm_start.tune.ts", "./Kelm/Kelm_bgm_{000,boss}.tune.ts"], {
    eager: true,
    import: "default",
  }),
  ...import.meta.glob(["./**/*.tune.ts", "!./bgm_start.tune.ts", "!./Kelm/Kelm_bgm_{000,boss}.tune.ts"], {
    import: "default",
  }),
};
