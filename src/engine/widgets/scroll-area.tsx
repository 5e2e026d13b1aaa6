import { Node } from "../core/node";
import { Mask } from "../draw/mask";
import { type Fields, type NodeProps, type Ref, ref } from "../jsx-runtime";
import { Align } from "./align";
import { ScrollView } from "./scroll-view";

type Props = Omit<NodeProps, "ref"> &
  Pick<Fields<ScrollView>, "horizontal" | "vertical" | "inertia" | "elastic"> & {
    ref?: Ref<ScrollView>;
    /** Stands for the node that scrolls. */
    content?: Ref<Node>;
  };

/**
 * A window whose content scrolls. The children become parts of the content, whose node hangs from the window's top:
 * `<ScrollArea name="sc" width={600} height={800}><ListView item={row} /></ScrollArea>`.
 */
export function ScrollArea({ ref: scroll, content = ref(Node), children, ...props }: Props) {
  const { horizontal, vertical, inertia, elastic, ...place } = props;
  return (
    <node {...place}>
      <ScrollView ref={scroll} {...{ content, horizontal, vertical, inertia, elastic }} />
      <node name="mask" width={place.width} height={place.height}>
        <Align left={0} right={0} top={0} bottom={0} />
        <Mask />
        <node name="layout" ref={content} width={place.width} anchorY={1}>
          {children}
        </node>
      </node>
    </node>
  );
}
