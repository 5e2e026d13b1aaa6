import { Node, Picture, ref } from "#engine";
import { VideoDropItem_Weapon_Kelm } from "../../../../../../src/battle/arena/drops/VideoDropItem_Weapon_Kelm";
import type { WeaponType_Kelm } from "../../../../../../src/data/skills/skillIds";
import { DropLight } from "../../../../parts/DropLight";

/** A weapon on the ground that a video buys. */
export function WeaponOffer({ id }: { id: WeaponType_Kelm }) {
  const light = ref(Node);
  const weapon = ref(Node);
  return (
    <node>
      <VideoDropItem_Weapon_Kelm weaponId={id} lightNode={light} actNode={weapon} />
      <DropLight ref={light} />
      <node name="actNode" ref={weapon}>
        <Picture frame={`load/sf/item/${id - 100}`} y={79} width={120} height={120} />
        <Picture frame="ui/film" x={50} y={126} scale={0.8} />
      </node>
    </node>
  );
}
