import { resolve } from "node:path";
import { runnerImport } from "vite";

// Tools are TypeScript like the game, so they run through the game's own builder: node tools/run.mjs tools/assets.ts
// A tool does its work while it is being imported, and finds its own words from process.argv[2] on.
const [file] = process.argv.splice(2, 1);
await runnerImport(resolve(file), { logLevel: "error" });
