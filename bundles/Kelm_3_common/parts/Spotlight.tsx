import { Align, Mask, Node, Picture, type Ref, ref, Sprite } from "#engine";
import { Spotlight as Light } from "../../../src/framework/widgets/Spotlight";

/** The dark with a hole in it, and a frame round the hole. */
export function Spotlight({ light }: { light: Ref<Light> }) {
  const mask = ref(Mask);
  const frame = ref(Node);
  return (
    <node name="spotlight">
      <Light ref={light} {...{ mask, frame }} />
      <node name="mask">
        <Mask ref={mask} type="drawn" isInverted />
        <Picture frame="ui/plain" type="sliced" color={0x1a131f} opacity={189}>
          <Align target="screen" left={0} right={0} top={0} bottom={0} />
        </Picture>
      </node>
      <node name="frame" ref={frame}>
        <Sprite frame="ui/focus" type="sliced" />
      </node>
    </node>
  );
}
