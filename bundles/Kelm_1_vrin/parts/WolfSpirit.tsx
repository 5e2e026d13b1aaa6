import { CircleCollider, ClipPlayer, Picture, type Ref, Sprite } from "#engine";
import { MotionTrail } from "../../../src/battle/weapons/MotionTrail";
import { track } from "../../Kelm_2_commonGame/parts/tracks";

const appear = {
  length: 0.6,
  tracks: [
    track("body", "scaleY", 0.6, [0, 1.15, 1, 1], "quadOut"),
    track("body", "opacity", 0.6, [0, 255, 255, 255]),
    track("burst", "opacity", 0, [0]),
  ],
};
const boom = {
  length: 0.6,
  tracks: [
    track("body", "opacity", 0.6, [255, 0, 0, 0, 0]),
    track("burst", "scale", 0.6, [0.2, 1, 1.08, 1.12], "quadOut"),
    track("burst", "opacity", 0.6, [255, 255, 120, 0]),
  ],
};

const flicker = { length: 0.24, loop: true, tracks: [track("fire", "opacity", 0.24, [255, 170, 230, 255])] };

export interface Coat {
  /** Its frames, its burst, the flame behind it and the fire about it. */
  look: string;
  burst: string;
  flame: string;
  mane: string;
}

interface Props {
  body: Ref<ClipPlayer>;
  spirit: Ref<ClipPlayer>;
  motionTrail: Ref<MotionTrail>;
  coat: Coat;
  /** Of the fire about it, for wolves whose weapon makes them larger. */
  size?: number;
  /** How far its burst reaches. */
  reach?: number;
  /** Opacity of its burst. */
  glare?: number;
}

/** Reach of a burst as it is drawn. */
const REACH = 160;

export const WolfSpirit = ({ body, spirit, motionTrail, coat, size = 1, reach = REACH, glare = 255 }: Props) => (
  <>
    <CircleCollider radius={reach} offsetY={50} enabled={false} />
    <ClipPlayer ref={spirit} clips={{ appear, boom }} />
    <node name="flame" y={55 * size}>
      <MotionTrail
        ref={motionTrail}
        frame={`load/prefab/playerBullet/${coat.flame}`}
        length={11}
        headWidth={100 * size}
        tailWidth={10}
      />
    </node>
    <node name="body">
      <node name="mane" y={60 * size}>
        <ClipPlayer clips={{ flicker }} playOnLoad />
        <Picture name="fire" frame={`load/prefab/playerBullet/${coat.mane}`} scale={size} />
      </node>
      <node name="frames" anchorY={0} y={-60}>
        <Sprite />
        <ClipPlayer ref={body} clipSet={`load/prefab/playerBullet/${coat.look}`} />
      </node>
    </node>
    <node name="burst" y={50} opacity={0}>
      <Picture frame={`load/prefab/playerBullet/${coat.burst}`} scale={reach / REACH} opacity={glare} />
    </node>
  </>
);

export const GHOST: Coat = { look: "fireWolf", burst: "wolf_burst", flame: "wolf_flame", mane: "wolf_mane" };
export const EMBER: Coat = {
  look: "fireWolf_ember",
  burst: "wolf_burstEmber",
  flame: "wolf_flameEmber",
  mane: "wolf_maneEmber",
};
