import { fileURLToPath } from "node:url";
import { runnerImport } from "vite";

// The generators are TypeScript like the game whose tables they read, so they run through the game's own builder.
await runnerImport(fileURLToPath(new URL("main.ts", import.meta.url)), { logLevel: "error" });
