import { Label, Node, ProgressBar, ref, Text } from "#engine";
import { TestPanel as Panel } from "../../../src/games/pourBullet/TestPanel";
import { Gauge } from "../../Kelm_3_common/parts/Gauge";

/** For whoever makes a level. */
export function TestPanel() {
  const [testlabel, testSlider, upper, num] = [ref(Label), ref(Node), ref(ProgressBar), ref(Label)];
  return (
    <node name="test">
      <Panel {...{ testlabel, testSlider, upper, num }} />
      <Text name="testlabel" ref={testlabel} x={-300} y={-290} active={false} fontSize={40} outline={5} />
      <node name="testSlider" ref={testSlider} x={60} y={-590} width={340} height={60} active={false}>
        <Gauge ref={upper} width={340} height={36} progress={0.5} />
        <Text text="子弹上限" x={-184} anchorX={1} fontSize={30} outline={5} />
        <Text name="num" ref={num} text="200" fontSize={28} outline={4} />
      </node>
    </node>
  );
}
