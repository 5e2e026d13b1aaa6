import { CircleCollider, type Clip, ClipPlayer, Node, Picture, prefab, ref, Sprite } from "#engine";
import { ZIndex_Kelm } from "../../../../../src/battle/arena/depth/ZIndex_Kelm";
import { EnemyBullet_RestoreTown_Kelm } from "../../../../../src/battle/enemies/bullets/EnemyBullet_RestoreTown_Kelm";
import { Config_Kelm as Config } from "../../../../../src/data/Config_Kelm";
import { track } from "../../../parts/tracks";

const PICTURES = "load/prefab/enemyBullet/";
/** As often as it heals. */
const BEAT = 0.5;
const act = ref(Node);
const thread = ref(Node);

const rise: Clip = {
  length: BEAT * 2,
  loop: true,
  tracks: [0, 1].flatMap((i) => [
    track(`heal${i}`, "y", BEAT * 2, i ? [420, 500, 340, 420] : [340, 500]),
    track(`heal${i}`, "opacity", BEAT * 2, i ? [200, 0, 0, 255, 200] : [255, 255, 0]),
  ]),
};

/** The hero's weapons strike it like one of his enemies. */
export default prefab(
  <node group={Config.STR_NodeGroup_Enemy}>
    <CircleCollider radius={110} offsetY={130} />
    <ZIndex_Kelm />
    <EnemyBullet_RestoreTown_Kelm actNode={act} thread={thread} />
    <Picture name="shadow" frame="load/prefab/enemy/shadow" scale={2.4} />
    <node name="thread" ref={thread} anchorX={0} y={440} width={0} height={44}>
      <Sprite frame={`${PICTURES}thread`} />
    </node>
    <node name="actNode" ref={act} anchorY={0} y={-50}>
      <Sprite frame={`${PICTURES}tower`} />
      <ClipPlayer clips={{ rise }} playOnLoad />
      <Picture name="heal0" frame={`${PICTURES}heal`} x={-90} scale={0.6} />
      <Picture name="heal1" frame={`${PICTURES}heal`} x={90} scale={0.6} />
    </node>
  </node>,
);
