export const files = import.meta.glob("./**/*.tsx", { eager: true, import: "default" });
