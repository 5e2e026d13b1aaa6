import { type Clip, ClipPlayer, type NodeProps, Picture } from "#engine";

/** Taps twice in a row. */
const tapping: Clip = {
  length: 1.3,
  loop: true,
  tracks: (["x", "y"] as const).map((field) => ({
    node: "hand",
    field,
    keys: [
      [0, 26],
      [0.2, 0, "quadIn"],
      [0.4, 26, "quadOut"],
      [0.6, 0, "quadIn"],
      [0.85, 26, "quadOut"],
    ],
  })),
};

/** A finger that taps its node's place, down and to the left. */
export const Finger = (place: NodeProps) => (
  <node name="finger" {...place}>
    <ClipPlayer clips={{ tapping }} playOnLoad />
    <node name="hand">
      <Picture frame="ui/finger" anchorX={0.47} anchorY={0.93} angle={124} />
    </node>
  </node>
);
