import { CircleCollider, type Clip, ClipPlayer, Node, Picture, prefab, ref, Sprite } from "#engine";
import { ZIndex_Kelm } from "../../../../../src/battle/arena/depth/ZIndex_Kelm";
import { EnemyBullet_RangeFall2_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RangeFall2_Kelm";
import { GroundMark } from "../../../../../src/battle/enemies/bullets/GroundMark";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";
import { Disc } from "../../../parts/GroundMark";
import { track } from "../../../parts/tracks";
import { OnMark } from "./parts/OnMark";

const RADIUS = 190;
const PICTURES = "load/prefab/enemyBullet/";
const act = ref(Node);
const tips = ref(GroundMark);
const bell = ref(Node);
const gate = ref(Node);
const hole = ref(ClipPlayer);
const circle = ref(CircleCollider);

const crash: Clip = {
  length: 0.7,
  tracks: [
    track("ring", "scale", 0.4, [0.4, 1.5], "quadOut"),
    track("ring", "opacity", 0.4, [255, 0]),
    track("smoke", "scale", 0.7, [0.5, 1.1, 1.3], "quadOut"),
    track("smoke", "opacity", 0.7, [230, 200, 0]),
    track("blast", "scale", 0.3, [0.6, 1.2, 1], "quadOut"),
    track("blast", "opacity", 0.3, [255, 255, 0]),
  ],
};

/** The elder's bells. */
export default prefab(
  <node group={Config.STR_NodeGroup_EnemyBullet}>
    <OnMark ref={circle} radius={RADIUS} />
    <ZIndex_Kelm />
    <EnemyBullet_RangeFall2_Kelm
      actNode={act}
      tipsNode={tips}
      bulletNode={bell}
      portalNode={gate}
      holeNode={hole}
      circleCollider={circle}
    />
    <node name="actNode" ref={act}>
      <Disc name="tips" ref={tips} radius={RADIUS} />
      <node name="hole" opacity={0}>
        <ClipPlayer ref={hole} clips={{ crash }} />
        <Picture name="cracks" frame="load/prefab/enemy/thud/cracks" scaleX={0.65} scaleY={0.33} />
        {["smoke", "ring", "blast"].map((name) => (
          <Picture name={name} frame={PICTURES + name} />
        ))}
      </node>
      <node name="gate" ref={gate}>
        <Sprite frame={`${PICTURES}gate`} />
      </node>
      <node name="bell" ref={bell} scale={0.8}>
        <Sprite frame={`${PICTURES}bell`} />
      </node>
    </node>
  </node>,
);
