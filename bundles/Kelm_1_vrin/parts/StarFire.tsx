import { ClipPlayer, type Node, Picture, type Ref, Sprite } from "#engine";
import { Flames } from "../../../src/battle/weapons/fireBall/Flames";
import { track } from "../../Kelm_2_commonGame/parts/tracks";

const PICTURES = "load/prefab/playerBullet/";

const strike = {
  length: 0.35,
  tracks: [track("", "scale", 0.35, [0.3, 1.2, 0.9], "quadOut"), track("", "opacity", 0.35, [255, 255, 0])],
};

interface Props {
  shadow: Ref<Node>;
  boom: Ref<ClipPlayer>;
  fire: Ref<Node>;
}

/** The shadow of a falling star, its end, and the fire that it leaves. */
export const StarFire = ({ shadow, boom, fire }: Props) => (
  <>
    <node name="shadow" ref={shadow}>
      <Picture frame={`${PICTURES}shade`} />
    </node>
    <node name="fire" ref={fire} opacity={0}>
      <Sprite frame={`${PICTURES}scorch`} />
      <Flames />
    </node>
    <node name="boom" y={30} opacity={0}>
      <Sprite frame={`${PICTURES}starfall`} />
      <ClipPlayer ref={boom} clips={{ strike }} />
    </node>
  </>
);
