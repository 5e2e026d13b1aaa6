import { type Clip, ClipPlayer, type NodeProps, Picture, Text } from "#engine";
import { keyed } from "../../Kelm_2_commonGame/parts/tracks";

const COUNT = ["三…", "二…", "一…"];

/** At the last number the pig ducks, and then has to see whether he is still counting. */
const counting: Clip = {
  length: 4,
  loop: true,
  tracks: [
    ...COUNT.map((_, i) =>
      keyed(`bubble/count_${i}`, "opacity", [0, i === 0 ? 255 : 0], [i, 255, "step"], [i === 2 ? 4 : i + 1, 0, "step"]),
    ),
    keyed(
      "hider",
      "scaleY",
      [0, 1],
      [1, 1.03],
      [2, 1],
      [2.2, 0.64, "quadOut"],
      [3.3, 0.64],
      [3.7, 1.06, "quadOut"],
      [4, 1],
    ),
  ],
};

export const HidingPlace = (place: NodeProps) => (
  <node name="hiding" {...place}>
    <ClipPlayer clips={{ counting }} playOnLoad />
    <node name="place" scale={0.95}>
      <Picture frame="scenes/hiding" />
    </node>
    <node name="hider" x={145} y={-138} scale={0.95}>
      <Picture frame="scenes/hider" anchorY={0} />
    </node>
    <Picture frame="scenes/thicket" x={109} y={-92} scale={0.95} />
    <node name="bubble" x={-196} y={148}>
      <Picture frame="ui/bubble" type="sliced" width={130} height={62} />
      <Picture frame="ui/bubble_tip" y={-39} />
      {COUNT.map((text, i) => (
        <Text name={`count_${i}`} text={text} y={1} fontSize={34} color={0x2a2320} opacity={0} />
      ))}
    </node>
  </node>
);
