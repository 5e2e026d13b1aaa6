import { CircleCollider, type Clip, ClipPlayer, Picture, prefab, ref } from "#engine";
import { PlayerBullet_BoneClaw_Ground_Kelm } from "../../../../../src/battle/weapons/boneClaw/PlayerBullet_BoneClaw_Ground_Kelm";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";
import { track } from "../../../../Kelm_2_commonGame/parts/tracks";

const anim = ref(ClipPlayer);

const slam = (picture: string): Clip => ({
  length: 0.45,
  tracks: [
    { node: "sprite", field: "frame", keys: [[0, `load/prefab/playerBullet/${picture}`]] },
    track("sprite", "scale", 0.45, [0.95, 1.9, 2.03, 2.1], "quadOut"),
    track("sprite", "opacity", 0.45, [255, 255, 200, 0]),
  ],
});

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_BoneClaw_Ground_Kelm anim={anim} />
    <CircleCollider radius={115} />
    <ClipPlayer ref={anim} clips={{ slam: slam("boneClaw_slam"), slamNight: slam("boneClaw_slamNight") }} />
    <Picture name="sprite" frame="load/prefab/playerBullet/boneClaw_slam" />
  </node>,
);
