import { Align, type NodeProps, Picture } from "#engine";

interface Props extends NodeProps {
  width: number;
  height: number;
  /** Without the ornaments in the corners. */
  isPlain?: boolean;
  /** Its size changes while it is seen. */
  isElastic?: boolean;
}

const Fill = ({ margin }: { margin: number }) => <Align left={margin} right={margin} top={margin} bottom={margin} />;

/** A board of paper in a wooden frame; what lies on it are its children. */
export const Board = ({ width, height, isPlain = false, isElastic = false, children, ...place }: Props) => (
  <node name="board" width={width} height={height} {...place}>
    <Picture frame={isPlain ? "ui/board_plain" : "ui/board"} type="sliced" width={width} height={height}>
      {isElastic && <Fill margin={0} />}
    </Picture>
    <Picture frame="ui/grain" type="tiled" width={width - 36} height={height - 36} opacity={80}>
      {isElastic && <Fill margin={18} />}
    </Picture>
    {children}
  </node>
);
