import { Align, type NodeProps, Picture, type Ref } from "#engine";
import { Joystick_common } from "../../../src/framework/widgets/Joystick_common";

/** Takes touches on the whole screen. */
export function Joystick({ ref: stick, children }: { ref?: Ref<Joystick_common>; children?: NodeProps["children"] }) {
  return (
    <node name="joystick" width={720} height={1280}>
      <Align target="screen" left={0} right={0} top={0} bottom={0} />
      <Joystick_common ref={stick} />
      {children}
      <node name="bg">
        <Picture frame="ui/stick" />
        <node name="dir">
          <Picture frame="ui/stick_arrow" x={110} />
        </node>
        <node name="handle">
          <Picture frame="ui/stick_knob" />
        </node>
      </node>
    </node>
  );
}
