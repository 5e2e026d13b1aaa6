import { Canvas, Node, ref } from "#engine";
import { TrialDia_Kelm } from "../../../src/trial/TrialDia_Kelm";
import { Tower } from "./Tower";

/** All that the tower's scene shows over the arena: two views, and the dialogs above them. */
export const TrialDia = () => {
  const actNode = ref(Node);
  return (
    <node name="dia_trial" width={720} height={1280}>
      <Canvas />
      <TrialDia_Kelm actNode={actNode} />
      <node name="action" ref={actNode}>
        <Tower />
      </node>
    </node>
  );
};
