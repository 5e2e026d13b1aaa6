import { Button, Label, Node, Picture, prefab, ref, Sprite, Text } from "#engine";
import { PreviewEntry } from "../../../src/menu/preview/PreviewEntry";
import { LEAVES } from "../../../src/menu/preview/previews";

const icon = ref(Sprite);
const functionName = ref(Label);
const functionDes = ref(Label);
const functionUnlock = ref(Label);
const Lock = ref(Node);
const reward = ref(Node);
const light = ref(Node);

/** A feature with its medallion, and the leaves that it brings. */
export default prefab(
  <node name="functionPreview" width={580} height={132}>
    <PreviewEntry {...{ icon, functionName, functionDes, functionUnlock, Lock, reward, light }} />
    <Button pressedScale={0.98} />
    <Picture frame="ui/field" type="sliced" width={580} height={126} />
    <node name="light" ref={light} x={222}>
      <Picture frame="ui/glow" width={230} height={150} color={0xffd25a} />
    </node>
    <Picture name="icon" ref={icon} x={-226} width={104} height={104} />
    <node name="description" x={-158}>
      <Text name="functionName" ref={functionName} y={34} anchorX={0} fontSize={32} color={0x2a2320} />
      <Text name="functionDes" ref={functionDes} y={-3} anchorX={0} fontSize={24} color={0x5a4632} />
      <Text name="functionUnlock" ref={functionUnlock} y={-37} anchorX={0} fontSize={24} color={0xa8402f} />
    </node>
    <node name="Lock" ref={Lock} x={222}>
      <Picture frame="ui/lock" />
    </node>
    <node name="reward" ref={reward} x={222}>
      <Picture frame="load/sf/item/10005" y={10} width={78} height={78} />
      <Text text={`${LEAVES}`} x={24} y={-28} fontSize={30} color={0xfff6df} outline={5} />
    </node>
  </node>,
);
