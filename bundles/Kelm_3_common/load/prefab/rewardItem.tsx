import { Button, ClipPlayer, Label, Node, Picture, prefab, ref, Sprite, Text } from "#engine";
import { RewardItem } from "../../../../src/framework/items/RewardItem";
import { ItemShine } from "../../parts/ItemShine";

const bg = ref(Sprite);
const icon = ref(Sprite);
const num = ref(Label);
const shine = ref(ClipPlayer);
const fragment = ref(Node);

export default prefab(
  <node width={118} height={118}>
    <RewardItem {...{ bg, icon, num, shine, fragment }} />
    <Button />
    <ItemShine ref={shine} />
    <Picture name="bg" ref={bg} width={118} height={118} />
    <Picture name="icon" ref={icon} y={4} width={84} height={84} />
    <node name="fragment" ref={fragment} x={-30} y={32}>
      <Picture frame="ui/fragment" scale={0.9} />
    </node>
    <Text name="num" ref={num} x={48} y={-38} anchorX={1} fontSize={26} color={0xfff6df} outline={4} />
  </node>,
);
