import { Canvas, Node, Picture, ref } from "#engine";
import { PigTrail } from "../../../src/battle/goldPigs/PigTrail";
import { Ani_ScaleForever } from "../../../src/framework/widgets/Ani_ScaleForever";

/** Whoever hunts sees which way the big pig has gone. */
export function Trail() {
  const sign = ref(Node);
  const arrow = ref(Node);
  return (
    <node name="trail" width={720} height={1280}>
      <Canvas />
      <PigTrail {...{ sign, arrow }} />
      <node name="sign" ref={sign}>
        <node ref={arrow}>
          <Picture frame="ui/stick_arrow" x={54} scale={1.2} />
        </node>
        <node>
          <Ani_ScaleForever />
          <Picture frame="herd/wanted" />
        </node>
      </node>
    </node>
  );
}
