import { levels } from "./parts/levels";

const scenes = import.meta.glob(["./*.tsx"], { eager: true, import: "default" });

export const files = { ...scenes, ...levels };
