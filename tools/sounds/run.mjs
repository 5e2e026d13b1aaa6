import { fileURLToPath } from "node:url";
import { runnerImport } from "vite";

// npm run sounds -- [part of a name] [folder]
const [filter, folder = "built/sounds"] = process.argv.slice(2);
const { module } = await runnerImport(fileURLToPath(new URL("sheet.ts", import.meta.url)), { logLevel: "error" });
module.soundSheet(folder, filter);
