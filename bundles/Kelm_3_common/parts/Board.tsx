import { type NodeProps, Picture } from "#engine";

interface Props extends NodeProps {
  width: number;
  height: number;
  /** Without the ornaments in the corners. */
  isPlain?: boolean;
}

/** A board of paper in a wooden frame; what lies on it are its children. */
export const Board = ({ width, height, isPlain = false, children, ...place }: Props) => (
  <node name="board" width={width} height={height} {...place}>
    <Picture frame={isPlain ? "ui/board_plain" : "ui/board"} type="sliced" width={width} height={height} />
    <Picture frame="ui/grain" type="tiled" width={width - 36} height={height - 36} opacity={80} />
    {children}
  </node>
);
