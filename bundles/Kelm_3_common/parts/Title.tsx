import { type NodeProps, Picture, Text } from "#engine";

interface Props extends NodeProps {
  text: string;
  fontSize?: number;
  /** Grows with the words if it is not given. */
  width?: number;
}

/** The height for which the ribbon is drawn. */
const HEIGHT = 122;
const FONT_SIZE = 66;

/** A red ribbon with its words in brush script. */
export const Title = ({ text, fontSize = FONT_SIZE, width, children, ...place }: Props) => {
  const scale = fontSize / FONT_SIZE;
  const full = (width ?? text.length * fontSize * 1.08 + 200 * scale) / scale;
  return (
    <node name="title" {...place}>
      <Picture name="ribbon" frame="ui/ribbon" type="sliced" width={full} height={HEIGHT} scale={scale} />
      <Text
        name="lbl_title"
        y={-scale}
        text={text}
        font="brush"
        fontSize={fontSize}
        color={0xfff6df}
        outline={4}
        outlineColor={0x7c2a20}
      />
      {children}
    </node>
  );
};
