import { Align, Sprite } from "#engine";
import { Joystick_common } from "../../../src/framework/widgets/Joystick_common";

const PICTURES = "load/hero/joystick_";

/** Takes touches on the whole screen. */
export function Joystick() {
  return (
    <node name="joystick" width={720} height={1280}>
      <Align target="screen" left={0} right={0} top={0} bottom={0} />
      <Joystick_common />
      <node name="bg">
        <Sprite frame={`${PICTURES}bg`} />
        <node name="dir">
          <Sprite frame={`${PICTURES}dir`} />
        </node>
        <node name="handle">
          <Sprite frame={`${PICTURES}handle`} />
        </node>
      </node>
    </node>
  );
}
