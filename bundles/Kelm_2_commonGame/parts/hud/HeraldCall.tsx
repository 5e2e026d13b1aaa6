import { type Clip, ClipPlayer, Label, Node, Picture, ref, Text } from "#engine";
import { AnimationSpeedChangeForGamePauseState_Kelm } from "../../../../src/battle/effects/AnimationSpeedChangeForGamePauseState_Kelm";
import { Herald } from "../../../../src/battle/hud/Herald";
import { keyed } from "../tracks";

/** A short stroke of ink, the words on it, and soon nothing. */
const call: Clip = {
  length: 2,
  tracks: [
    {
      field: "opacity",
      keys: [
        [0, 0],
        [0.1, 255],
        [1.75, 255],
        [2, 0],
      ],
    },
    {
      node: "stroke",
      field: "scaleX",
      keys: [
        [0, 0],
        [0.2, 0.48, "quadOut"],
        [0.28, 0.45],
      ],
    },
    {
      node: "words",
      field: "scale",
      keys: [
        [0, 0],
        [0.16, 0],
        [0.17, 1.7],
        [0.32, 0.95, "quadIn"],
        [0.4, 1],
      ],
    },
    keyed("slash", "scaleX", [0, 0]),
  ],
};

/** The name stands there at once; it is struck out, and gone. */
const strikeOut: Clip = {
  length: 1.8,
  tracks: [
    keyed("", "opacity", [0, 255], [1.55, 255], [1.8, 0]),
    keyed("stroke", "scaleX", [0, 0.45]),
    keyed("words", "scale", [0, 1.25], [0.15, 1, "quadOut"]),
    keyed("slash", "scaleX", [0, 0], [0.45, 0], [0.57, 1, "quadOut"]),
  ],
};

const lbl_words = ref(Label);
const seal = ref(Node);
const player = ref(ClipPlayer);

/** The name of a leader, or a warning; smaller than the call for a boss, and out of the way of the fight. Cards do not cut it short. */
export const HeraldCall = () => (
  <node name="herald" y={392} opacity={0}>
    <Herald {...{ lbl_words, seal, player }} />
    <ClipPlayer ref={player} clips={{ call, strikeOut }} />
    <AnimationSpeedChangeForGamePauseState_Kelm />
    <Picture name="stroke" frame="load/hud/stroke" scaleX={0.45} scaleY={0.5} />
    <node name="words">
      <Text ref={lbl_words} y={-2} font="brush" fontSize={58} color={0xfff3dc} outline={5} outlineColor={0x7c1a0e} />
      <node name="seal" ref={seal} x={-172}>
        <Picture frame="load/prefab/elite_seal" scale={1.1} />
      </node>
    </node>
    <Picture name="slash" frame="load/hud/slash" />
  </node>
);
