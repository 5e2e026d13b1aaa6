import { CircleCollider, type Ref } from "#engine";

/** The hero's body: how wide it is, and how high its middle. */
export const HERO = { radius: 70, middle: 90 };
/** His feet are as wide as that. */
const FOOT = 10;

/** Touches the hero when he stands on a mark of this radius, and not when only his head reaches over it. */
export const OnMark = ({ ref, radius }: { ref: Ref<CircleCollider>; radius: number }) => (
  <CircleCollider ref={ref} radius={radius - HERO.radius + FOOT} offsetY={HERO.middle} enabled={false} />
);
