import { type NodeProps, Picture } from "#engine";

interface Props extends NodeProps {
  /** From the middle to where they end. */
  radius: number;
}

const BEAMS = 16;
/** Of the picture. */
const LENGTH = 950;

/** Beams of light in all directions, as sharp as a whole screen needs them. */
export const Rays = ({ radius, color, children, ...rest }: Props) => (
  <node name="rays" {...rest}>
    {Array.from({ length: BEAMS }, (_, i) => (
      <Picture frame="ui/ray" {...{ color }} angle={((i + 0.5) * 360) / BEAMS} anchorX={0} scale={radius / LENGTH} />
    ))}
    {children}
  </node>
);
