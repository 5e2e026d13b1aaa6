import { Node, type NodeProps, Picture, ref } from "#engine";
import { Guide_TouchMove } from "../../../../src/framework/widgets/Guide_TouchMove";

/** Shows how to walk: a finger draws its way over the ground. */
export function WalkHint(place: NodeProps) {
  const finger = ref(Node);
  return (
    <node {...place}>
      <Guide_TouchMove m_finger={finger} />
      <Picture frame="load/hud/path" />
      <node name="finger" ref={finger}>
        <Picture frame="ui/finger" y={-80} x={4} />
      </node>
    </node>
  );
}
