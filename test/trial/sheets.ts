import { vi } from "vitest";
import { registerBundles } from "../../src/bundles";
import { ConfigUtils_Kelm } from "../../src/framework/sheets/ConfigUtils_Kelm";

export async function readSheets(): Promise<void> {
  vi.spyOn(console, "log").mockImplementation(() => {});
  registerBundles();
  await ConfigUtils_Kelm.onLoadConfig();
}
