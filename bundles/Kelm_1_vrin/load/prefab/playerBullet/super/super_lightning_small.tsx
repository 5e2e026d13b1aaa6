import { Lightning, prefab, ref } from "#engine";
import { TOP } from "../../../../../../src/battle/weapons/depths";
import { PlayerBullet_Super_Lightning_Small_Kelm } from "../../../../../../src/battle/weapons/lightning/PlayerBullet_Super_Lightning_Small_Kelm";

const arc = ref(Lightning);

export default prefab(
  <node zIndex={TOP - 100}>
    <PlayerBullet_Super_Lightning_Small_Kelm arc={arc} />
    <node name="sprite" height={90} anchorX={0} color={0x59a9ff}>
      <Lightning ref={arc} />
    </node>
  </node>,
);
