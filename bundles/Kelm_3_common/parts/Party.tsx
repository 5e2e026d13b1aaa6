import { type NodeProps, Particles } from "#engine";

const COLORS = [
  [0xffd36e, 0xe2a13a],
  [0xe2513a, 0xb8402f],
  [0x7fcfae, 0x3f8f78],
] as const;

/** Petals in all colours that rain on something to be glad about. */
export const Party = ({ children: _, ref: _ref, ...place }: NodeProps) => (
  <node name="party" y={700} {...place}>
    {COLORS.map(([startColor, endColor]) => (
      <node>
        <Particles
          {...{ startColor, endColor }}
          frame="ui/petal"
          capacity={40}
          burst={10}
          rate={3}
          life={7}
          areaWidth={960}
          areaHeight={300}
          direction={-90}
          directionSpread={30}
          speed={190}
          speedSpread={80}
          scaleSpread={0.5}
          angleSpread={180}
          spinSpread={140}
          endOpacity={200}
        />
      </node>
    ))}
  </node>
);
