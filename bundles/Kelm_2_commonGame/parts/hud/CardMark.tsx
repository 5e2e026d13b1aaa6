import { type NodeProps, Picture, Text } from "#engine";

interface Props extends NodeProps {
  text: string;
  frame: string;
}

/** A little flag at a card's corner. */
export const CardMark = ({ text, frame, children, ...place }: Props) => (
  <node name="xin" angle={-8} {...place}>
    <Picture frame={frame} />
    <Text text={text} y={1} font="brush" fontSize={30} color={0xfff6df} />
    {children}
  </node>
);
