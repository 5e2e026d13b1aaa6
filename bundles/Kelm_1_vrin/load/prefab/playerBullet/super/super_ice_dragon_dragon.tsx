import { ClipPlayer, Node, prefab, ref } from "#engine";
import { PlayerBullet_Super_IceDragon_Dragon_Kelm } from "../../../../../../src/battle/weapons/iceDragon/PlayerBullet_Super_IceDragon_Dragon_Kelm";
import { MotionTrail } from "../../../../../../src/battle/weapons/MotionTrail";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";
import { FrostDragon } from "../../../../parts/FrostDragon";

const ani = ref(ClipPlayer);
const head = ref(Node);
const motionTrail = ref(MotionTrail);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_Super_IceDragon_Dragon_Kelm {...{ ani, head, motionTrail }} />
    <FrostDragon {...{ ani, head, motionTrail }} length={24} />
  </node>,
);
