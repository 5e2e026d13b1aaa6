import { BoxCollider, prefab, ref } from "#engine";
import { TOP } from "../../../../../../src/battle/weapons/depths";
import { MotionTrail } from "../../../../../../src/battle/weapons/MotionTrail";
import { PlayerBullet_Super_SixPulseHolySword_Kelm } from "../../../../../../src/battle/weapons/swordQi/PlayerBullet_Super_SixPulseHolySword_Kelm";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";

const trail = ref(MotionTrail);
const looks = [1, 2].map((i) => `load/prefab/playerBullet/ray_${i}`);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet} zIndex={TOP - 600}>
    <PlayerBullet_Super_SixPulseHolySword_Kelm motionTrail={trail} sfArr={looks} />
    <BoxCollider width={160} height={60} />
    <node name="MotionTrail">
      <MotionTrail ref={trail} frame={looks[0]} length={18} headWidth={88} tailWidth={40} tailOpacity={40} />
    </node>
  </node>,
);
