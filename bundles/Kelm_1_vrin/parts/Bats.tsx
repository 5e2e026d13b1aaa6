import { CircleCollider, ClipPlayer, Picture, Sprite } from "#engine";
import { track } from "../../Kelm_2_commonGame/parts/tracks";

const ROUND = 1.2;
const COUNT = 2;
const PICTURES = "load/prefab/playerBullet/";

/** Two of them circle over the head of whom they bite, and turn round at the sides. */
const swirl = {
  length: ROUND,
  loop: true,
  tracks: Array.from({ length: COUNT }, (_, i) => {
    const turns = Array.from({ length: 9 }, (_, k) => 2 * Math.PI * (k / 8 + i / COUNT));
    return [
      track(
        `bat_${i}`,
        "x",
        ROUND,
        turns.map((turn) => 115 * Math.cos(turn)),
      ),
      track(
        `bat_${i}`,
        "y",
        ROUND,
        turns.map((turn) => 190 + 50 * Math.sin(turn)),
      ),
      track(
        `bat_${i}`,
        "scaleX",
        ROUND,
        turns.map((turn) => (Math.sin(turn) > 0 ? -1 : 1)),
      ),
    ];
  }).flat(),
};
const breathe = {
  length: 0.4,
  loop: true,
  tracks: [track("air", "scale", 0.4, [0.9, 1.06, 0.9]), track("air", "opacity", 0.4, [150, 255, 150])],
};

interface Props {
  look: string;
  air: string;
  reach: number;
}

/** Reach of the air as it is drawn. */
const REACH = 155;

export const Bats = ({ look, air, reach }: Props) => (
  <>
    <CircleCollider radius={reach} offsetY={40} />
    <node name="ground" scale={reach / REACH}>
      <ClipPlayer clips={{ breathe }} playOnLoad />
      <Picture name="air" frame={PICTURES + air} />
    </node>
    <node name="swarm">
      <ClipPlayer clips={{ swirl }} playOnLoad />
      {Array.from({ length: COUNT }, (_, i) => (
        <node name={`bat_${i}`}>
          <node name="frames" anchorY={0} y={-130}>
            <Sprite />
            <ClipPlayer clipSet={PICTURES + look} playOnLoad />
          </node>
        </node>
      ))}
    </node>
  </>
);
