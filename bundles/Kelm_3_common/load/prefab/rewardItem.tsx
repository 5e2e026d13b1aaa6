import { Button, type Clip, ClipPlayer, Label, Node, Picture, prefab, ref, Sprite, Text } from "#engine";
import { RewardItem } from "../../../../src/menu/rewards/RewardItem";

const bg = ref(Sprite);
const icon = ref(Sprite);
const num = ref(Label);
const shine = ref(ClipPlayer);
const fragment = ref(Node);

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

export default prefab(
  <node width={118} height={118}>
    <RewardItem {...{ bg, icon, num, shine, fragment }} />
    <Button />
    <node name="equipmentKEffectNode">
      <node name="ani_eqmK">
        <ClipPlayer ref={shine} clips={clips} />
        <Picture name="light" frame="ui/glow" width={230} height={230} />
      </node>
    </node>
    <Picture name="bg" ref={bg} width={118} height={118} />
    <Picture name="icon" ref={icon} y={4} width={84} height={84} />
    <node name="fragment" ref={fragment} x={-30} y={32}>
      <Picture frame="ui/fragment" scale={0.9} />
    </node>
    <Text name="num" ref={num} x={48} y={-38} anchorX={1} fontSize={26} color={0xfff6df} outline={4} />
  </node>,
);
