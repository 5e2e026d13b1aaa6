import { ClipPlayer, Node, Picture, prefab, ref } from "#engine";
import { PlayerBullet_IceDragon_Door_Kelm } from "../../../../../src/battle/weapons/iceDragon/PlayerBullet_IceDragon_Door_Kelm";
import { track } from "../../../../Kelm_2_commonGame/parts/tracks";

const sprite = ref(Node);
const throb = { length: 0.3, loop: true, tracks: [track("gate", "scaleX", 0.3, [1, 1.15, 1])] };

export default prefab(
  <node>
    <PlayerBullet_IceDragon_Door_Kelm sprite={sprite} />
    <node name="sprite" ref={sprite}>
      <ClipPlayer clips={{ throb }} playOnLoad />
      <Picture name="gate" frame="load/prefab/playerBullet/iceDragon_gate" />
    </node>
  </node>,
);
