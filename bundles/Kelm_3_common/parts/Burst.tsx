import { Particles } from "#engine";

/** Something light that flies off in all directions and drifts down. */
export const Burst = ({ frame, colors }: { frame: string; colors: readonly [start: number, end: number] }) => (
  <node>
    <Particles
      frame={frame}
      capacity={80}
      burst={60}
      rate={0}
      life={2.4}
      lifeSpread={0.8}
      speed={420}
      speedSpread={220}
      gravityY={-260}
      scaleSpread={0.5}
      angleSpread={180}
      spinSpread={200}
      startColor={colors[0]}
      endColor={colors[1]}
    />
  </node>
);
