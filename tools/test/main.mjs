// Runs all tests. Where no browser can be had, those that need none run all the same.
import { spawnSync } from "node:child_process";
import { bringChromium } from "./chromium.mjs";

let lack = "";
try {
  bringChromium();
} catch (error) {
  lack = error.message;
}
const words = [...(lack ? ["--project", "headless"] : []), ...process.argv.slice(2)];
const { status } = spawnSync(process.execPath, ["node_modules/vitest/vitest.mjs", "run", ...words], {
  stdio: "inherit",
});
if (lack) console.error(`The tests in test/page were left out, since they need a browser.\n${lack}`);
process.exitCode = lack ? 1 : (status ?? 1);
