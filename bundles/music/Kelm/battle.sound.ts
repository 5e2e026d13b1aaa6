import { BELL, BELLS, BIG_DRUM, BIG_GONG, CLAY, COIN, D, LOOSE, SCALE, STEEL, WOOD, ZITHER } from "../instruments";
import { effect } from "../sound";

/** What is heard in every battle, whatever the weapons. */
export default {
  // blade on body: heard up to twenty times a second, so it is short, dull and soft
  Kelm_WEHit5: effect(
    -27,
    [
      { tone: [260, 150, 110], attack: 0.002, fall: 0.09, overtones: [0.3] },
      { noise: [1900, 700], width: 1.6, attack: 0.003, fall: 0.07, gain: 0.8 },
    ],
    { turns: LOOSE },
  ),
  Kelm_WWHit: effect(
    -18,
    [
      { struck: 1480, partials: STEEL, ring: 0.42 },
      { struck: 1610, partials: STEEL, ring: 0.3, gain: 0.6 },
      { noise: 5200, width: 1.4, attack: 0.0005, fall: 0.03, gain: 0.9 },
    ],
    { turns: LOOSE },
  ),
  Kelm_pickUp_expStone: effect(
    -29,
    [
      { struck: D * 4, partials: BELL, ring: 0.22 },
      { struck: D * 8, partials: BELL, ring: 0.1, gain: 0.3 },
    ],
    { turns: SCALE },
  ),
  Kelm_pickUp_coin: effect(
    -24,
    [
      { struck: 3950, partials: COIN, ring: 0.16, gain: 0.7 },
      { at: 0.055, struck: 5270, partials: COIN, ring: 0.34 },
    ],
    { turns: [0, 0.4, -0.3, 0.7] },
  ),
  Kelm_pickUp: effect(-19, [
    { notes: "5 1'", key: D * 2, beat: 0.07, play: ZITHER.slice(0, 2) },
    { noise: [1200, 3800], width: 1, attack: 0.05, fall: 0.12, gain: 0.12 },
  ]),
  Kelm_pot_destory: effect(
    -20,
    [
      { struck: 620, partials: CLAY, ring: 0.16 },
      { noise: [2600, 1100], width: 2.4, attack: 0.001, fall: 0.09, gain: 0.9 },
      {
        at: 0.03,
        scatter: [{ struck: 1900, partials: CLAY, ring: 0.07 }],
        count: 11,
        over: 0.3,
        spread: 7,
        gain: 0.7,
      },
    ],
    { turns: LOOSE },
  ),
  Kelm_playerInjured: effect(
    -16,
    [
      { tone: [210, 120, 85], attack: 0.002, fall: 0.16, overtones: [0.5, 0.25] },
      { noise: [1400, 500], width: 1.8, attack: 0.001, fall: 0.08, gain: 0.7 },
      {
        throat: [215, 190, 130],
        mouth: [
          [650, 1150, 2500],
          [480, 900, 2400],
        ],
        rough: 0.35,
        attack: 0.01,
        hold: 0.02,
        fall: 0.14,
        gain: 0.8,
      },
    ],
    { turns: [0, -0.7, 0.6, -0.3] },
  ),
  Kelm_levelUp: effect(
    -11,
    [
      { notes: "1356 1'2'3'5' (6'3')", key: D, beat: 0.24, play: ZITHER, gain: 0.9 },
      { at: 0.46, notes: "(5'1'')", key: D * 2, beat: 1, play: BELLS, gain: 0.6 },
      { at: 0.46, notes: "1", key: 74, beat: 1, play: BIG_DRUM, gain: 1.1 },
      { noise: [900, 7000], width: 1, attack: 0.44, fall: 0.4, gain: 0.2 },
    ],
    { room: [0.35, 0.9] },
  ),
  Kelm_restoreLife: effect(
    -18,
    [
      { notes: "1-3 5-1'", key: D * 2, beat: 0.26, play: BELLS, gain: 0.5 },
      { tone: [D, D * 1.5], overtones: [0.2, 0.1], attack: 0.25, fall: 0.6, gain: 0.5, vibrato: [5, 0.15] },
      { noise: [1500, 3000], width: 1.5, attack: 0.3, fall: 0.5, gain: 0.1 },
    ],
    { room: [0.3, 0.5] },
  ),
  Kelm_playerDie: effect(
    -11,
    [
      { notes: "1 0 1", key: 62, beat: 0.2, play: BIG_DRUM },
      { plucked: D / 2, ring: 1.4, bright: 0.9, gain: 1.1 },
      { tone: [D, D * 0.94, D * 0.6, D / 3], overtones: [0.5, 0.3, 0.2], attack: 0.01, fall: 1.3, gain: 0.5 },
      {
        at: 0.38,
        struck: 110,
        partials: [...BIG_GONG.flatMap((layer) => ("partials" in layer ? layer.partials : []))],
        ring: 2.2,
        bloom: 0.1,
        gain: 0.5,
      },
    ],
    { room: [0.35, 0.8], drive: 0.2 },
  ),
  Kelm_nuclearBomb: effect(
    -12,
    [
      { noise: [2400, 700, 260, 150], width: 2.6, attack: 0.004, hold: 0.08, fall: 1.5, gain: 1.2 },
      { tone: [150, 62, 44, 38], attack: 0.003, fall: 1.1, overtones: [0.5, 0.3], gain: 1.2 },
      { at: 0.12, scatter: [{ noise: 800, width: 1.5, attack: 0.002, fall: 0.09 }], count: 22, over: 1.2, gain: 0.5 },
    ],
    { drive: 0.6, room: [0.25, 0.6] },
  ),
  // a loop while gems fly in from everywhere
  Kelm_magnet: effect(
    -25,
    [0, 0.3, 0.6, 0.9].flatMap((at, i) => [
      { at, noise: [700, 2400], width: 0.8, attack: 0.22, fall: 0.5, gain: 0.7 },
      { at, tone: [D, D * 2], overtones: [0.2], attack: 0.2, fall: 0.45, gain: i % 2 ? 0.25 : 0.35 },
    ]),
    { loop: 1.2 },
  ),
  Kelm_drop_knife: effect(
    -23,
    [
      { noise: [1500, 3600, 1800], width: 0.9, attack: 0.08, hold: 0.12, fall: 0.2, tremble: [14, 0.9] },
      { at: 0.38, struck: 2350, partials: STEEL, ring: 0.4, gain: 0.5 },
    ],
    { turns: LOOSE },
  ),
  Kelm_drop_box: effect(
    -21,
    [
      { noise: [500, 1100, 600], width: 1, attack: 0.08, hold: 0.12, fall: 0.2, tremble: [11, 0.9], gain: 0.7 },
      { at: 0.38, struck: 205, partials: WOOD, ring: 0.28, gain: 1.3 },
      { at: 0.38, noise: 900, width: 2, attack: 0.001, fall: 0.06, gain: 0.8 },
      { at: 0.49, struck: 260, partials: WOOD, ring: 0.16, gain: 0.5 },
    ],
    { turns: LOOSE },
  ),
};
