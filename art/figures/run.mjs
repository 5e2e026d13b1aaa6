import { fileURLToPath } from "node:url";
import { runnerImport } from "vite";

// npm run figures -- [part of a name] [folder]
const [filter, folder = "built/figures"] = process.argv.slice(2);
const { module } = await runnerImport(fileURLToPath(new URL("sheet.ts", import.meta.url)), { logLevel: "error" });
module.figureSheets(folder, filter);
