import { Align, Picture, prefab, Text } from "#engine";
import { DiaNode_Kelm } from "../../../src/framework/dialogs/DiaNode_Kelm";
import { UIFloatTextMag_Kelm } from "../../../src/framework/toasts/UIFloatTextMag_Kelm";

const toast = prefab(
  <node name="toast">
    <Picture frame="ui/toast" type="sliced" width={640} height={76} />
    <Text fontSize={30} color={0xfff3d0} outline={3} />
  </node>,
);

const energy = prefab(
  <node name="energy">
    <Picture frame="load/sf/item/10002" x={-34} width={52} height={52} />
    <Text x={0} anchorX={0} fontSize={34} color={0xfff3d0} outline={3} />
  </node>,
);

/** What a scene shows above everything else: its dialogs, and over them short messages that rise and go. */
export const Overlays = () => (
  <>
    <node name="DiaNode" width={720} height={1280}>
      <Align target="screen" left={0} right={0} top={0} bottom={0} />
      <DiaNode_Kelm />
    </node>
    <node name="toasts">
      <UIFloatTextMag_Kelm pre={toast} energyPre={energy} />
    </node>
  </>
);
