import { CircleCollider, ClipPlayer, type Node, Picture, type Ref } from "#engine";
import { MotionTrail } from "../../../src/battle/weapons/MotionTrail";
import { track } from "../../Kelm_2_commonGame/parts/tracks";

const appear = {
  length: 0.25,
  tracks: [track("head", "scale", 0.25, [0.2, 1.15, 1], "quadOut"), track("head", "opacity", 0.25, [0, 255, 255])],
};

interface Props {
  ani: Ref<ClipPlayer>;
  head: Ref<Node>;
  motionTrail: Ref<MotionTrail>;
  /** In how many frames the end of the body follows the head. */
  length: number;
}

/** The looks of a dragon of ice that flies to the right. Its neck hurts as well as its head. */
export const FrostDragon = ({ ani, head, motionTrail, length }: Props) => (
  <>
    <CircleCollider radius={95} offsetX={30} />
    <CircleCollider radius={70} offsetX={-130} />
    <ClipPlayer ref={ani} clips={{ appear }} />
    <MotionTrail
      ref={motionTrail}
      frame="load/prefab/playerBullet/iceDragon_body"
      length={length}
      headWidth={112}
      tailWidth={40}
      tailOpacity={255}
    />
    <node name="head" ref={head}>
      <Picture frame="load/prefab/playerBullet/iceDragon_head" />
    </node>
  </>
);
