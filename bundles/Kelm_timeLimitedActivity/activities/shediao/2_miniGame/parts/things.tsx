import { Node, Picture, prefab, ref, Sprite } from "#engine";
import { WallView } from "../../../../../../src/games/elasticKnife/WallView";
import { Passing } from "../../../../../../src/games/shared/Passing";

const dot = prefab(
  <node name="circle">
    <Passing />
    <Picture frame="knife/dot" />
  </node>,
);

const spark = prefab(
  <node name="spark">
    <Passing />
    <Picture frame="ui/glow" width={130} height={130} color={0xffe27a} />
    <Picture frame="ui/spark" scale={1.5} />
  </node>,
);

/** His feet stand at the node. */
const guard = prefab(
  <node name="enemy_zhu">
    <Passing />
    <Picture name="sprite" frame="knife/target" y={92} scale={0.8} />
  </node>,
);

function wall() {
  const [icon, arrow] = [ref(Sprite), ref(Node)];
  return prefab(
    <node name="wall">
      <WallView {...{ icon, arrow }} />
      <Picture ref={icon} frame="knife/wall" type="sliced" />
      <node ref={arrow}>
        <Picture frame="knife/way" scale={0.72} />
      </node>
    </node>,
  );
}

export const things = { dot, spark, guard, wall: wall() };
