import { type Node, type NodeProps, Picture, type Ref, Text } from "#engine";

/** Red ink over something that is gone, or done. */
export const Stamp = ({ ref: node, text, ...place }: Omit<NodeProps, "ref"> & { ref: Ref<Node>; text: string }) => (
  <node ref={node} {...place}>
    <node angle={12}>
      <Picture frame="ui/field_light" type="sliced" width={146} height={66} />
      <Picture frame="ui/line_notch" type="sliced" width={138} height={58} color={0xc0341f} />
      <Text text={text} font="brush" fontSize={38} color={0xc0341f} />
    </node>
  </node>
);
