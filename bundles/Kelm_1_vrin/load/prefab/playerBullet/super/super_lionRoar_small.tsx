import { CircleCollider, Node, prefab, ref } from "#engine";
import { TOP } from "../../../../../../src/battle/weapons/depths";
import { PlayerBullet_Super_LionRoar_Small_Kelm } from "../../../../../../src/battle/weapons/lionRoar/PlayerBullet_Super_LionRoar_Small_Kelm";
import { MotionTrail } from "../../../../../../src/battle/weapons/MotionTrail";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";
import { Serpent } from "../../../../parts/Serpent";

const head = ref(Node);
const body = ref(MotionTrail);

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet} zIndex={TOP - 700}>
    <PlayerBullet_Super_LionRoar_Small_Kelm head={head} motionTrail={body} />
    <CircleCollider radius={80} />
    <Serpent {...{ head, body }} length={26} headWidth={80} tailWidth={36} headScale={0.6} />
  </node>,
);
