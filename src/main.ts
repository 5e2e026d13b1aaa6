import { gameResMag } from "./framework/assets/GameResMag";
import "./framework/platform/VideoManager";
import { openPage } from "./page";
// a host may speak before the first screen is there
import "./hosts/everyHost";
import "./progression/PlayerInfoUtils_Kelm";
import "./progression/techniques/GongFaUtils_Kelm";
import "./rewards/limitedGifts/TimeLimitedGiftUtils_Kelm";
import "./rewards/quests/QuestsSys_Kelm";

if (import.meta.env.DEV) await import("./debug/CheatManager_Kelm");

/** Shows the loading scene, which does the rest. */
async function open(): Promise<boolean> {
  const page = await openPage();
  const isThere = await gameResMag.launchScene("main", "Loading");
  page.draw();
  page.start();
  return isThere;
}

const isThere = await open().catch((error: unknown) => {
  console.error(error);
  return false;
});
// the page offers to try again
document.body.dataset.state = isThere ? "ready" : "failed";
