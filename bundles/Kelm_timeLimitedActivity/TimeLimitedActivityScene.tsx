import { scene } from "#engine";
import { TimeLimitedActivityMiniGameLoader_Kelm } from "../../src/activities/TimeLimitedActivityMiniGameLoader_Kelm";
import { GameScene } from "../Kelm_3_common/parts/GameScene";

/** An empty stage for whatever small game an activity brings. */
export default scene(
  <GameScene name="TimeLimitedActivityScene">
    <TimeLimitedActivityMiniGameLoader_Kelm />
  </GameScene>,
);
