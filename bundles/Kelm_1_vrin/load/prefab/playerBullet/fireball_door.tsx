import { ClipPlayer, Node, Picture, prefab, ref } from "#engine";
import { PlayerBullet_FireBall_Door_Kelm } from "../../../../../src/battle/weapons/fireBall/PlayerBullet_FireBall_Door_Kelm";
import { track } from "../../../../Kelm_2_commonGame/parts/tracks";

const sprite = ref(Node);
const throb = { length: 0.6, loop: true, tracks: [track("gate", "scale", 0.6, [1, 1.06, 1])] };

export default prefab(
  <node>
    <PlayerBullet_FireBall_Door_Kelm sprite={sprite} />
    <node name="sprite" ref={sprite}>
      <ClipPlayer clips={{ throb }} playOnLoad />
      <Picture name="gate" frame="load/prefab/playerBullet/gate" />
    </node>
  </node>,
);
