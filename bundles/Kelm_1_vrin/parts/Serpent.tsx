import { type Node, Picture, type Ref } from "#engine";
import { MotionTrail } from "../../../src/battle/weapons/MotionTrail";

interface Look {
  head: Ref<Node>;
  body: Ref<MotionTrail>;
  kind?: "dragon" | "snake";
  /** In how many frames its tail follows its head. */
  length: number;
  headWidth: number;
  tailWidth: number;
  headScale?: number;
}

/** A head, and the body that follows it as a ribbon. */
export const Serpent = ({ head, body, kind = "dragon", headScale = 1, length, headWidth, tailWidth }: Look) => (
  <>
    <MotionTrail
      ref={body}
      frame={`load/prefab/playerBullet/${kind}_body`}
      {...{ length, headWidth, tailWidth }}
      tailOpacity={255}
    />
    <node name="head" ref={head} scale={headScale}>
      <Picture frame={`load/prefab/playerBullet/${kind}_head`} />
    </node>
  </>
);
