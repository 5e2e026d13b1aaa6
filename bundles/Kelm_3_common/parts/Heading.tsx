import { type NodeProps, Picture, Text } from "#engine";

interface Props extends NodeProps {
  text: string;
  width: number;
  fontSize?: number;
}

/** Words between two lines of gold. */
export const Heading = ({ text, width, fontSize = 38, children, ...place }: Props) => {
  const half = (text.length * fontSize) / 2 + 18;
  const line = width / 2 - half;
  const x = half + line / 2;
  return (
    <node name="heading" {...place}>
      <Picture frame="ui/rule" type="sliced" x={-x} width={line} height={20} />
      <Picture frame="ui/rule" type="sliced" x={x} width={line} height={20} scaleX={-1} />
      <Text text={text} font="brush" fontSize={fontSize} color={0x7c2a20} />
      {children}
    </node>
  );
};
