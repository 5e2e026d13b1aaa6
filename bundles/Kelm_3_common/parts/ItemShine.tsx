import { type Clip, ClipPlayer, Picture, type Ref } from "#engine";

/** The finer a thing, the warmer its light; it comes and goes. */
const glowing = (color: number): Clip => ({
  length: 1.6,
  loop: true,
  tracks: [
    { node: "light", field: "color", keys: [[0, color]] },
    {
      node: "light",
      field: "opacity",
      keys: [
        [0, 110],
        [0.8, 210, "sineInOut"],
        [1.6, 110, "sineInOut"],
      ],
    },
  ],
});
const clips = {
  ani_eqmK_3: glowing(0xc79be6),
  ani_eqmK_4: glowing(0xffb860),
  ani_eqmK_5: glowing(0xff8a68),
};

/** The light behind a fine thing; the clips are named by its quality. */
export const ItemShine = ({ ref: shine }: { ref: Ref<ClipPlayer> }) => (
  <node name="equipmentKEffectNode">
    <node name="ani_eqmK">
      <ClipPlayer ref={shine} clips={clips} />
      <Picture name="light" frame="ui/glow" width={230} height={230} />
    </node>
  </node>
);
