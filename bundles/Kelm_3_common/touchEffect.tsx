import { Node, Particles, Picture, prefab, ref } from "#engine";
import { TouchEffect_Kelm } from "../../src/menu/widgets/TouchEffect_Kelm";

const quan = ref(Node);
const ye1 = ref(Particles);
const ye2 = ref(Particles);

/** Petals that jump up and fall. */
const spray = {
  frame: "ui/petal",
  playOnEnable: false,
  rate: 0,
  capacity: 5,
  life: 0.6,
  lifeSpread: 0.15,
  direction: 90,
  directionSpread: 130,
  speed: 170,
  speedSpread: 60,
  gravityY: -420,
  startScale: 0.8,
  scaleSpread: 0.3,
  angleSpread: 180,
  spinSpread: 240,
};

/** Answers a touch. */
export default prefab(
  <node name="touchEffect">
    <TouchEffect_Kelm {...{ quan, ye1, ye2 }} />
    <node ref={quan}>
      <Picture frame="ui/ring" width={110} height={110} color={0xfff6cf} />
    </node>
    <node>
      <Particles ref={ye1} {...spray} burst={4} startColor={0xf0968a} endColor={0xf6b3a6} />
    </node>
    <node>
      <Particles ref={ye2} {...spray} burst={3} startColor={0xffe07a} endColor={0xfff0e2} />
    </node>
  </node>,
);
