import { Picture, type Ref, ref, Sprite } from "#engine";
import { BladeRing } from "../../../src/games/bladeRunner/BladeRing";

interface Props {
  ref: Ref<BladeRing>;
  radius: number;
}

/** A picture of the light has this radius. */
const WAKE = 150;
const MOST = 24;
/** Rings lie on the road. */
const FLAT = 0.86;

export function Ring({ ref: ring, radius }: Props) {
  const wake = ref(Sprite);
  const blades = Array.from({ length: MOST }, () => ref(Sprite));
  return (
    <node name="swordNode" scaleY={FLAT}>
      <node name="ring">
        <BladeRing ref={ring} {...{ radius, wake, blades }} />
        <Picture ref={wake} frame="blades/wake_0" scale={radius / WAKE} opacity={225} />
        {blades.map((blade) => (
          <Picture ref={blade} frame="blades/sword_0" scale={0.44 + radius / 560} />
        ))}
      </node>
    </node>
  );
}
