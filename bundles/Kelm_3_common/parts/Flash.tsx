import { type Clip, ClipPlayer, Picture, type Ref } from "#engine";

const animation: Clip = {
  length: 0.7,
  tracks: [
    {
      node: "ring",
      field: "scale",
      keys: [
        [0, 0.5],
        [0.5, 1.7, "quadOut"],
      ],
    },
    {
      node: "ring",
      field: "opacity",
      keys: [
        [0, 255],
        [0.5, 0, "quadIn"],
      ],
    },
    {
      node: "light",
      field: "opacity",
      keys: [
        [0, 0],
        [0.08, 240],
        [0.7, 0, "quadOut"],
      ],
    },
  ],
};

interface Props {
  ref: Ref<ClipPlayer>;
  /** Width of what has become better. */
  size: number;
}

/** Light that runs outwards once whenever its clip is played. */
export const Flash = ({ ref: player, size }: Props) => (
  <node name="flash">
    <ClipPlayer ref={player} clips={{ animation }} />
    <Picture name="light" frame="ui/glow" width={size * 1.7} height={size * 1.7} color={0xfff3b8} opacity={0} />
    <Picture name="ring" frame="ui/ring" width={size} height={size} opacity={0} />
  </node>
);
