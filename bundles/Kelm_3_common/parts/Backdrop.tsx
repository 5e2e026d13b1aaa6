import { Align, BlockInput, type NodeProps, Picture } from "#engine";
import { Ani_RotateForever } from "../../../src/framework/widgets/Ani_RotateForever";
import { Rays } from "./Rays";

interface Props extends NodeProps {
  /** Height of the middle from which light comes; none without it. */
  light?: number;
  lightColor?: number;
}

/** The dark of a dialog, as broad and high as its parent. */
export const Dark = ({ color = 0x1a131f, opacity = 184 }: Pick<NodeProps, "color" | "opacity">) => (
  <Picture name="dark" frame="ui/plain" type="sliced" {...{ color, opacity }}>
    <Align left={0} right={0} top={0} bottom={0} />
  </Picture>
);

/** Dims whatever lies behind a view, and keeps touches from it. */
export const Backdrop = ({ light, lightColor = 0xffdf8a, color, opacity, children, ...rest }: Props) => (
  <node name="bg" {...rest}>
    <Align target="screen" left={0} right={0} top={0} bottom={0} />
    <BlockInput />
    <Dark {...{ color, opacity }} />
    {light !== undefined && (
      <node name="light" y={light}>
        <Rays radius={950} color={lightColor} opacity={120}>
          <Ani_RotateForever speed={4} />
        </Rays>
        <Picture frame="ui/glow" width={900} height={700} color={lightColor} opacity={130} />
      </node>
    )}
    {children}
  </node>
);
