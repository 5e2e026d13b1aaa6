import { type Clip, ClipPlayer, Particles, Picture, type Ref, ref, Skeleton, Sprite } from "#engine";
import { Broad } from "../../../src/framework/widgets/Broad";
import { ParticleNode_Kelm } from "../../../src/menu/widgets/ParticleNode_Kelm";
import { Smithy as Master } from "../../../src/progression/cultivation/Smithy";
import { Flash } from "../../Kelm_3_common/parts/Flash";

/** Seconds until the hammer lands. */
const HIT = 0.4;
/** How high the blade lies. */
const BLADE = -154;

/** The ground gives way under the blow, the blade jumps on the anvil, and everything is bright for a moment. */
const blow: Clip = {
  length: 1.7,
  tracks: [
    {
      field: "y",
      keys: [
        [HIT, 0],
        [HIT + 0.02, -15],
        [HIT + 0.07, 9],
        [HIT + 0.12, -5],
        [HIT + 0.17, 2],
        [HIT + 0.22, 0],
      ],
    },
    {
      field: "x",
      keys: [
        [HIT, 0],
        [HIT + 0.04, -5],
        [HIT + 0.09, 4],
        [HIT + 0.15, -2],
        [HIT + 0.2, 0],
      ],
    },
    {
      node: "anvil",
      field: "scaleY",
      keys: [
        [HIT, 1],
        [HIT + 0.03, 0.93],
        [HIT + 0.14, 1.02],
        [HIT + 0.22, 1],
      ],
    },
    {
      node: "blade",
      field: "y",
      keys: [
        [HIT, BLADE],
        [HIT + 0.03, BLADE - 10],
        [HIT + 0.1, BLADE + 12],
        [HIT + 0.18, BLADE],
      ],
    },
    {
      node: "blade",
      field: "angle",
      keys: [
        [HIT, 0],
        [HIT + 0.03, -2],
        [HIT + 0.1, 3],
        [HIT + 0.2, 0],
      ],
    },
    ...(["blade/hot", "blade/heat"] as const).map((node) => ({
      node,
      field: "opacity" as const,
      keys: [
        [0, 0],
        [0.14, 255, "quadOut"],
        [0.8, 255],
        [1.7, 0, "quadIn"],
      ] as const,
    })),
    {
      node: "hit",
      field: "opacity",
      keys: [
        [HIT - 0.01, 0],
        [HIT, 255],
        [HIT + 0.12, 255],
        [HIT + 0.24, 0],
      ],
    },
    {
      node: "hit",
      field: "scale",
      keys: [
        [HIT - 0.01, 0.5],
        [HIT + 0.04, 1.12, "quadOut"],
        [HIT + 0.24, 0.94],
      ],
    },
    {
      node: "light",
      field: "opacity",
      keys: [
        [HIT - 0.01, 0],
        [HIT, 150],
        [HIT + 0.45, 0, "quadOut"],
      ],
    },
  ],
};

/** The fire breathes. */
const burning: Clip = {
  length: 2.4,
  loop: true,
  tracks: [
    {
      field: "opacity",
      keys: [
        [0, 150],
        [0.5, 205, "sineInOut"],
        [0.9, 165, "sineInOut"],
        [1.5, 215, "sineInOut"],
        [2.4, 150, "sineInOut"],
      ],
    },
  ],
};

interface Props {
  ref: Ref<Master>;
  /** Light that runs over the blade when it has become better. */
  levelUp: Ref<ClipPlayer>;
}

/** The master, the beast that holds the fire, and the blade between them. */
export function Smithy({ ref: master, levelUp }: Props) {
  const smith = ref(Skeleton);
  const player = ref(ClipPlayer);
  const sparks = [ref(Particles), ref(Particles)];
  const role = ref(Sprite);
  const hot = ref(Sprite);
  return (
    <node name="smithy">
      <Master
        ref={master}
        {...{ smith, sparks, role, hot }}
        blow={player}
        sfArr_dao={[0, 1, 2, 3, 4, 5, 6].map((rank) => `forge/dao_${rank}`)}
      />
      <ClipPlayer ref={player} clips={{ blow }} />
      <Picture frame="forge/hall" y={-60}>
        <Broad />
      </Picture>
      <node name="fire" x={-120} y={-80} opacity={180}>
        <ClipPlayer clips={{ burning }} playOnLoad />
        <Picture frame="ui/glow" width={1000} height={860} color={0xff9a4a} />
      </node>
      <node name="smoke" x={-146} y={320}>
        <Particles
          frame="ui/glow"
          capacity={14}
          rate={2.2}
          life={5}
          speed={70}
          speedSpread={12}
          directionSpread={12}
          startScale={0.25}
          endScale={1.1}
          startOpacity={70}
          startColor={0xb49aa4}
          endColor={0x7a6670}
        />
      </node>
      <Picture name="furnace" frame="forge/furnace" x={-146} y={80} scale={0.89}>
        <ParticleNode_Kelm />
      </Picture>
      <node name="embers" x={-146} y={-70}>
        <Particles
          frame="ui/spark"
          capacity={24}
          rate={7}
          life={2.2}
          lifeSpread={0.8}
          areaWidth={190}
          speed={120}
          speedSpread={50}
          directionSpread={24}
          startScale={0.3}
          endScale={0.1}
          startColor={0xffd25a}
          endColor={0xf0602a}
        />
      </node>
      <node name="anvil" x={-86} y={-236}>
        <Picture frame="forge/anvil" scale={1.06} />
      </node>
      <node name="blade" x={-62} y={BLADE}>
        <Picture name="heat" frame="ui/glow" x={-160} width={560} height={250} color={0xff9a3a} opacity={0} />
        <Picture name="role" ref={role} scaleX={-0.98} scaleY={0.98} />
        <Picture name="hot" ref={hot} scaleX={-0.98} scaleY={0.98} opacity={0} />
        <Flash ref={levelUp} size={330} />
      </node>
      <Picture
        name="light"
        frame="ui/glow"
        isAdditive
        x={-86}
        y={-106}
        width={1300}
        height={1100}
        color={0xffa040}
        opacity={0}
      />
      <Picture name="hit" frame="forge/hit" x={-86} y={-106} opacity={0} />
      <node name="smith" x={222} y={-200} scaleX={-1.25} scaleY={1.25}>
        <Picture frame="ui/glow" width={230} height={50} color={0x1a131f} opacity={190} />
        <node>
          <Skeleton ref={smith} figure="forge/smith" defaultClip="idle" />
        </node>
      </node>
      <node name="sparks" x={-86} y={-110}>
        <Particles
          ref={sparks[0]}
          frame="ui/spark"
          playOnEnable={false}
          capacity={40}
          burst={34}
          rate={0}
          duration={0.1}
          life={0.7}
          lifeSpread={0.25}
          speed={620}
          speedSpread={280}
          directionSpread={78}
          gravityY={-1500}
          startScale={0.6}
          endScale={0.15}
          startColor={0xfff6c0}
          endColor={0xff7a2a}
        />
        <Particles
          ref={sparks[1]}
          frame="ui/spark"
          playOnEnable={false}
          capacity={16}
          burst={14}
          rate={0}
          duration={0.1}
          life={1.1}
          lifeSpread={0.3}
          speed={330}
          speedSpread={120}
          directionSpread={60}
          gravityY={-700}
          startScale={0.9}
          endScale={0.3}
          startColor={0xffd04a}
          endColor={0xe2452a}
        />
      </node>
    </node>
  );
}
