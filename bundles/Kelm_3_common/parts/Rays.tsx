import { type NodeProps, Picture } from "#engine";

interface Props extends NodeProps {
  /** From the middle to where they end. */
  radius: number;
}

/** Beams of light in all directions, as sharp as a whole screen needs them. */
export const Rays = ({ radius, color, children, ...rest }: Props) => (
  <node name="rays" {...rest}>
    {[0, 90, 180, 270].map((angle) => (
      <Picture frame="ui/rays_quarter" {...{ angle, color }} anchorX={0} anchorY={1} width={radius} height={radius} />
    ))}
    {children}
  </node>
);
