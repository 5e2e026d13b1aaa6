export const files = import.meta.glob("./**/*.sound.ts", { eager: true, import: "default" });
