import { shards, splash, thud } from "../../gestures";
import { LOOSE, SHORT_GONG, WOOD } from "../../instruments";
import { cards, shell, shot } from "../../shots";
import { effect } from "../../sound";

/** Guns against a dragon of many segments. */
export default {
  ...cards,
  lvTarrix_build: shell,
  // a segment bursts
  lvTarrix_break: effect(-17, [...thud(120, 0.2), ...shards(900, WOOD, 6, 0.18, { at: 0.02, gain: 0.5 })], {
    turns: LOOSE,
  }),
  // it has bitten the ship
  lvTarrix_sink: effect(-13, [
    ...thud(70, 0.4),
    ...shards(420, WOOD, 10, 0.4, { at: 0.04, gain: 0.7 }),
    ...splash(600, 0.8, { at: 0.12, gain: 0.8 }),
    { notes: "1", key: 98, beat: 1, play: SHORT_GONG, gain: 0.6 },
  ]),
  lvTarrix_wp1: shot(-24, 150, 0.13),
  lvTarrix_wp2: shot(-20, 88, 0.28),
  lvTarrix_wp3: shot(-20, 118, 0.42),
  lvTarrix_wp4: shot(-26, 200, 0.07),
};
