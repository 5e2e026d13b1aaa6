import { Button, ClipPlayer, Label, Node, type NodeProps, Picture, type Ref, ref, Sprite, Text } from "#engine";
import { RewardItem } from "../../../src/framework/items/RewardItem";
import { ItemShine } from "./ItemShine";

interface Props extends Omit<NodeProps, "ref"> {
  ref?: Ref<RewardItem>;
  /** Of the whole frame. */
  size?: number;
  /** Without the light behind fine things, where many stand together. */
  isCalm?: boolean;
}

/** Drawn for this size. */
const SIZE = 118;

/** A thing in its frame with its number, which is legible at any size. */
export function Item({ ref: item, size = SIZE, isCalm = false, children, ...place }: Props) {
  const bg = ref(Sprite);
  const icon = ref(Sprite);
  const num = ref(Label);
  const shine = ref(ClipPlayer);
  const fragment = ref(Node);
  const scale = size / SIZE;
  return (
    <node width={size} height={size} {...place}>
      <RewardItem ref={item} {...{ bg, icon, num, shine, fragment }} />
      <Button />
      <node name="shine" scale={scale} active={!isCalm}>
        <ItemShine ref={shine} />
      </node>
      <Picture name="bg" ref={bg} width={size} height={size} />
      <Picture name="icon" ref={icon} y={4 * scale} width={84 * scale} height={84 * scale} />
      <node name="fragment" ref={fragment} x={-30 * scale} y={32 * scale}>
        <Picture frame="ui/fragment" scale={0.9 * scale} />
      </node>
      <Text
        name="num"
        ref={num}
        x={48 * scale}
        y={-38 * scale}
        anchorX={1}
        fontSize={26}
        color={0xfff6df}
        outline={4}
      />
      {children}
    </node>
  );
}
