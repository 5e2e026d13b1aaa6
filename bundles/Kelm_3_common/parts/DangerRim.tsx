import { Align, Picture, type Ref } from "#engine";
import { Alarm } from "../../../src/games/shared/Alarm";

/** Warns all round the screen. */
export const DangerRim = ({ ref: alarm }: { ref: Ref<Alarm> }) => (
  <Picture name="danger" frame="ui/danger" active={false}>
    <Align target="screen" left={0} right={0} top={0} bottom={0} />
    <Alarm ref={alarm} />
  </Picture>
);
