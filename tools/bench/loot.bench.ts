import { DropItemMag_Kelm } from "../../src/battle/arena/drops/DropItemMag_Kelm";
import { AniEffectNode_Kelm } from "../../src/battle/effects/AniEffectNode_Kelm";
import { EffectMag_Kelm } from "../../src/battle/effects/EffectMag_Kelm";
import { FloatTextMag_Kelm } from "../../src/battle/hud/FloatTextMag_Kelm";
import { scatterLoot } from "../../src/battle/practice/height";
import { Config_Asset_Kelm as Asset } from "../../src/data/Config_Asset_Kelm";
import { NodePoolManager } from "../../src/framework/pools/NodePoolManager";
import { NodepoolUtils_Kelm } from "../../src/framework/pools/NodepoolUtils_Kelm";
import { openBattle } from "./battle";
import type { Benchmark } from "./benchmark";

/** New ones in a frame; each lasts 0.35 s. */
const BURSTS = 1.5;
const BURST = Asset.APK_EF_IceDragonHit;

export default {
  name: "500 pickups on the ground, 60 damage numbers a second and 30 bursts at once",
  limit: 0.3,
  async prepare() {
    const game = await openBattle();
    void NodepoolUtils_Kelm.onInitNodepool({ key: BURST, count: 1 });
    await scatterLoot((frames) => game.step(frames));
    const numbers = FloatTextMag_Kelm.ins;
    const { effectNode_stun: layer } = EffectMag_Kelm.ins;
    let due = 0;
    const frame = (): void => {
      numbers.onShowDamageFloatText("1234", 0, 300);
      for (due += BURSTS; due >= 1; due--) {
        const burst = NodePoolManager.getInstance().getNodeNotNull(BURST);
        if (burst) layer.addChild(burst);
        burst?.getComponent(AniEffectNode_Kelm)?.onInit(BURST);
      }
      game.stepNow();
    };
    const about = (): string =>
      `${DropItemMag_Kelm.ins.dropItemArr.length} pickups, ${numbers.currFloatTextCount} numbers, ${layer.children.length} bursts`;
    return { frame, about, close: () => game.close() };
  },
} satisfies Benchmark;
