import { type Clip, ClipPlayer, type Node, type NodeProps, Picture, type Ref } from "#engine";

/** It rises and sinks, while cuts of light turn slowly round it. */
const floating: Clip = {
  length: 12,
  loop: true,
  tracks: [
    {
      node: "thing",
      field: "y",
      keys: Array.from({ length: 9 }, (_, i) => [1.5 * i, i % 2 ? 10 : 0, "sineInOut"] as const),
    },
    {
      node: "cuts",
      field: "angle",
      keys: [
        [0, 0],
        [12, -360],
      ],
    },
  ],
};

interface Props extends NodeProps {
  ref: Ref<Node>;
  /** Of the light round it. */
  light: number;
}

/** A weapon over its place. */
export const Floating = ({ ref: weapon, light, children, ...place }: Props) => (
  <node ref={weapon} {...place}>
    <ClipPlayer clips={{ floating }} playOnLoad />
    <node name="cuts">
      <Picture frame="langya/cut" x={-84} y={104} scale={1.2} color={light} opacity={170} />
      <Picture frame="langya/cut" x={84} y={-104} angle={180} scale={1.2} color={light} opacity={170} />
    </node>
    <node name="thing">{children}</node>
  </node>
);
