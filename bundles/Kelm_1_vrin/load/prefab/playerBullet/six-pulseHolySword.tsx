import { BoxCollider, Picture, prefab, ref, Sprite } from "#engine";
import { TOP } from "../../../../../src/battle/weapons/depths";
import { PlayerBullet_SixPulseHolySword_Kelm } from "../../../../../src/battle/weapons/swordQi/PlayerBullet_SixPulseHolySword_Kelm";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";

const sprite = ref(Sprite);
const looks = [1, 2, 3].map((i) => `load/prefab/playerBullet/moon_${i}`);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet} zIndex={TOP - 600}>
    <PlayerBullet_SixPulseHolySword_Kelm sprite={sprite} sfArr={looks} />
    <BoxCollider offsetX={30} width={240} height={400} />
    <Picture ref={sprite} name="sprite" frame={looks[0]} x={-20} />
  </node>,
);
