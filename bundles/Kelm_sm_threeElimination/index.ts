export const files = import.meta.glob(["./**/*.{tsx,json}", "./**/*.sound.ts", "!./**/parts/**"], {
  eager: true,
  import: "default",
});
