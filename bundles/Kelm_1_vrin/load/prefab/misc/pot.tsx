import { CircleCollider, type Clip, ClipPlayer, Picture, prefab, ref } from "#engine";
import { ZIndex_Offset_Kelm } from "../../../../../src/battle/arena/depth/ZIndex_Offset_Kelm";
import { Pot_Kelm } from "../../../../../src/battle/arena/drops/Pot_Kelm";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";

const PICTURES = "load/prefab/misc/";
/** The origin is the pot's middle. */
const FOOT = 62;

/** Where the pieces fly, how high, and how far they turn. */
const shards = [
  { picture: 0, x: -150, y: 90, angle: 300 },
  { picture: 1, x: 130, y: 60, angle: -260 },
  { picture: 2, x: 30, y: 170, angle: 400 },
  { picture: 1, x: -70, y: 140, angle: -340 },
  { picture: 0, x: 90, y: 130, angle: 280 },
];

const show = (node: string, isShown: boolean): Clip["tracks"][number] => ({
  node,
  field: "active",
  keys: [[0, isShown]],
});

const ani_pot_init: Clip = {
  length: 0.35,
  tracks: [
    show("pot", true),
    show("broken", false),
    {
      node: "pot",
      field: "scaleY",
      keys: [
        [0, 0.4],
        [0.2, 1.12, "quadOut"],
        [0.35, 1, "quadInOut"],
      ],
    },
  ],
};

const ani_pot_destory: Clip = {
  length: 0.4,
  tracks: [
    show("pot", false),
    show("broken", true),
    {
      node: "broken/dust",
      field: "scale",
      keys: [
        [0, 0.4],
        [0.4, 1.3, "quadOut"],
      ],
    },
    {
      node: "broken",
      field: "opacity",
      keys: [
        [0, 255],
        [0.25, 255],
        [0.4, 0],
      ],
    },
    ...shards.flatMap(({ x, y, angle }, i): Clip["tracks"][number][] => [
      {
        node: `broken/shard_${i}`,
        field: "x",
        keys: [
          [0, x / 6],
          [0.4, x],
        ],
      },
      {
        node: `broken/shard_${i}`,
        field: "y",
        keys: [
          [0, 0],
          [0.16, y, "quadOut"],
          [0.4, -FOOT, "quadIn"],
        ],
      },
      {
        node: `broken/shard_${i}`,
        field: "angle",
        keys: [
          [0, 0],
          [0.4, angle],
        ],
      },
    ]),
  ],
};

const anim = ref(ClipPlayer);
const depth = ref(ZIndex_Offset_Kelm);

export default prefab(
  <node group={Config.STR_NodeGroup_Pot}>
    <CircleCollider radius={64} />
    <Pot_Kelm anim={anim} depth={depth} />
    <ZIndex_Offset_Kelm ref={depth} offset={FOOT} />
    <ClipPlayer ref={anim} clips={{ ani_pot_init, ani_pot_destory }} />
    <Picture name="shadow" frame="load/prefab/enemy/shadow" y={-FOOT} width={130} height={36} />
    <Picture name="pot" frame={`${PICTURES}pot`} />
    <node name="broken" active={false}>
      <Picture name="remains" frame={`${PICTURES}remains`} />
      <Picture name="dust" frame={`${PICTURES}dust`} y={-30} />
      {shards.map(({ picture }, i) => (
        <Picture name={`shard_${i}`} frame={`${PICTURES}shard_${picture}`} />
      ))}
    </node>
  </node>,
);
