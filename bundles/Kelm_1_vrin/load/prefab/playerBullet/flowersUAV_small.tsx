import { CircleCollider, type Clip, ClipPlayer, Node, Picture, prefab, ref, Sprite } from "#engine";
import { PlayerBullet_FlowersUAV_Kelm } from "../../../../../src/battle/weapons/leaves/PlayerBullet_FlowersUAV_Kelm";
import { MotionTrail } from "../../../../../src/battle/weapons/MotionTrail";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";

const mark = ref(Node);
const leaf = ref(Node);
const blossom = ref(ClipPlayer);
const trail = ref(MotionTrail);

const bloom: Clip = {
  length: 0.5,
  tracks: [
    {
      node: "blossom",
      field: "scale",
      keys: [
        [0, 0.2],
        [0.14, 0.85, "backOut"],
        [0.3, 0.75],
      ],
    },
    {
      node: "blossom",
      field: "opacity",
      keys: [
        [0, 220],
        [0.12, 200],
        [0.26, 0],
      ],
    },
    {
      node: "petals",
      field: "scale",
      keys: [
        [0, 0.5],
        [0.5, 1.3, "quadOut"],
      ],
    },
    {
      node: "petals",
      field: "angle",
      keys: [
        [0, 0],
        [0.5, 60],
      ],
    },
    {
      node: "petals",
      field: "opacity",
      keys: [
        [0, 0],
        [0.12, 90],
        [0.5, 0],
      ],
    },
  ],
};

export default prefab(
  <node group={Config.STR_NodeGroup_PlayerBullet}>
    <PlayerBullet_FlowersUAV_Kelm aim={mark} spriteNode={leaf} EF={blossom} motionTrail={trail} />
    <CircleCollider radius={200} />
    <node name="aim" ref={mark} opacity={0}>
      <Sprite frame="load/prefab/playerBullet/mark" />
    </node>
    <node name="spriteNode" ref={leaf}>
      <MotionTrail ref={trail} frame="load/prefab/playerBullet/ribbon_leaf" length={9} headWidth={36} tailWidth={4} />
      <Sprite frame="load/prefab/playerBullet/leaf" />
    </node>
    <node name="EF" opacity={0} scale={1.5}>
      <ClipPlayer ref={blossom} clips={{ bloom }} />
      <Picture name="petals" frame="load/prefab/playerBullet/petals" />
      <Picture name="blossom" frame="load/prefab/playerBullet/blossom" />
    </node>
  </node>,
);
