import { BlockInput, type Clip, ClipPlayer, Picture } from "#engine";

/** A key hops out of the chest and comes to rest above it. */
const hopping = (x: number, y: number, angle: number, wait: number): Clip => ({
  length: wait + 0.5,
  tracks: [
    {
      node: "key",
      field: "x",
      keys: [
        [wait, 0],
        [wait + 0.45, x, "quadOut"],
      ],
    },
    {
      node: "key",
      field: "y",
      keys: [
        [wait, 30],
        [wait + 0.3, y + 40, "quadOut"],
        [wait + 0.45, y, "quadIn"],
      ],
    },
    {
      node: "key",
      field: "angle",
      keys: [
        [wait, 0],
        [wait + 0.45, angle, "quadOut"],
      ],
    },
    {
      node: "key",
      field: "scale",
      keys: [
        [wait, 0],
        [wait + 0.2, 1],
      ],
    },
  ],
});

const KEYS = [
  [-122, 156, 26],
  [118, 164, -30],
  [0, 206, 0],
] as const;

/** The chest stands open, and keys come out of it. */
export const KeyChest = () => (
  <node name="keyChest">
    <Picture frame="ui/glow" y={40} width={560} height={460} color={0xffe27a} />
    <Picture frame="ui/beam" y={150} width={420} height={420} color={0xfff0b0} opacity={120} />
    {KEYS.map(([x, y, angle], i) => (
      <node>
        <ClipPlayer clips={{ hopping: hopping(x, y, angle, 0.25 + 0.12 * i) }} playOnLoad />
        <node name="key" scale={0}>
          <Picture frame="load/sf/item/10001" width={128} height={128}>
            <BlockInput />
          </Picture>
        </node>
      </node>
    ))}
    <Picture frame="scenery/box_open" y={-96} anchorY={0} scale={1.25}>
      <BlockInput />
    </Picture>
  </node>
);
