import { bowl, type Course, fan, funnel, gate, lock, row, slider, spring, weapon, wideGate } from "./course";

/** All runs through one wide gate into the bowl. */
const mouth = (num: number, x = 0, slope = 0.4) => ({
  beams: funnel(x, 58, 96, slope),
  pieces: [wideGate(num, x, 8), bowl(x)],
});

/** Machines through which bullets fall, by level. */
export const courses: readonly Course[] = [
  // three gates, and one for all: whoever dares to aim gets more
  {
    beams: mouth(2).beams,
    pieces: [gate(3, -179, 290), wideGate(5, 0, 290), gate(8, 179, 290), weapon(0, 180), ...mouth(2).pieces],
  },
  // pins
  {
    beams: mouth(4).beams,
    pegs: [
      [-60, 200],
      [0, 230],
      [60, 200],
      [-120, 170],
      [0, 160],
      [120, 170],
    ],
    pieces: [gate(4, -179, 300), wideGate(3, 0, 300), gate(4, 179, 300), weapon(200, 190), ...mouth(4).pieces],
  },
  // gates that move
  {
    beams: mouth(4).beams,
    pieces: [slider(3, -230, -80, 290, 30), slider(3, 230, 80, 290, 30), weapon(0, 170), ...mouth(4).pieces],
  },
  // a lid on the funnel: when it breaks, all comes at once
  {
    beams: mouth(3).beams,
    pieces: [...row(300, 3, 4, 3), lock(24, 0, 110, 200), weapon(-200, 215), ...mouth(3).pieces],
  },
  // a spring throws bullets into the best gate
  {
    beams: [...mouth(2).beams, [90, 150, 90, 240]],
    pieces: [
      gate(5, -60, 300),
      gate(3, -230, 300),
      spring(200, 160, { x: -240, y: 520 }),
      weapon(-60, 170),
      ...mouth(2).pieces,
    ],
  },
  // under the lock waits the gatling
  {
    beams: [...funnel(10, -46, 140, 0.42), [-322, 214, -136, 142]],
    pegs: [
      [-96, 236],
      [-8, 252],
      [78, 226],
      [-52, 178],
      [36, 170],
      [122, 262],
    ],
    pieces: [
      gate(2, -234, 322),
      gate(5, -46, 322),
      gate(3, 234, 322),
      lock(8, 244, 166),
      weapon(240, 86),
      fan(-240, 84),
      wideGate(4, 10, 88),
      bowl(10),
    ],
  },
  // a wall that sweeps
  {
    beams: mouth(2).beams,
    walls: [{ starpos: { x: -150, y: 150 }, endpos: { x: 150, y: 150 }, day: 0.4, speed: 70, width: 24, height: 90 }],
    pieces: [...row(300, 4, 5, 4), weapon(0, 205), ...mouth(2).pieces],
  },
  // fans that are greedy
  {
    beams: mouth(2).beams,
    pieces: [...row(300, 5, 7, 5), fan(-262, 190), fan(262, 190), weapon(0, 190), ...mouth(2).pieces],
  },
  // a hill of pins
  {
    beams: mouth(3).beams,
    pegs: [3, 4, 3].flatMap((count, line) =>
      Array.from({ length: count }, (_, i) => [(i - (count - 1) / 2) * 84, 235 - line * 42] as const),
    ),
    pieces: [...row(310, 2, 0, 3), weapon(200, 215), ...mouth(3).pieces],
  },
  // stairs
  {
    beams: [
      [-326, 290, 172, 226],
      [326, 128, -168, 58],
    ],
    pieces: [gate(2, 0, 330), gate(2, 240, 184), weapon(40, 150), gate(4, -236, 8), bowl(-200)],
  },
  // the best gate is locked
  {
    beams: mouth(3).beams,
    pieces: [...row(260, 3, 5, 3), lock(6, 0, 330), weapon(0, 150), ...mouth(3).pieces],
  },
  // two gates that never meet
  {
    beams: mouth(5).beams,
    pieces: [slider(3, -200, 200, 310, 50), slider(2, 200, -200, 210, 50), weapon(0, 130), ...mouth(5).pieces],
  },
  // narrow gold
  {
    beams: [...mouth(6).beams, [-120, 250, -120, 160], [120, 250, 120, 160]],
    pieces: [gate(3, -200, 300), gate(2, 200, 300), weapon(-200, 200), ...mouth(6).pieces],
  },
  // a bowl in the corner
  {
    beams: mouth(3, -190, 0.3).beams,
    pieces: [...row(310, 2, 3, 5), weapon(200, 210), ...mouth(3, -190).pieces],
  },
  // springs below the gates
  {
    beams: mouth(7).beams,
    pieces: [
      gate(2, 0, 300),
      spring(-250, 190, { x: 160, y: 300 }),
      spring(250, 190, { x: -160, y: 300 }),
      weapon(0, 180),
      ...mouth(7).pieces,
    ],
  },
  // two lids
  {
    beams: mouth(3).beams,
    pieces: [
      ...row(310, 4, 2, 3),
      lock(12, -200, 220, 130),
      lock(12, 0, 110, 200),
      weapon(200, 220),
      ...mouth(3).pieces,
    ],
  },
  // a gate in flight
  {
    beams: mouth(4).beams,
    pieces: [slider(2, -200, 200, 300, 90, 0.2), fan(-262, 170), ...mouth(4).pieces],
  },
  // stairs the other way, under a gate that moves
  {
    beams: [
      [326, 290, -172, 226],
      [-326, 128, 168, 58],
    ],
    pieces: [slider(2, -190, 110, 330, 40), gate(2, -240, 184), weapon(-40, 150), gate(4, 236, 8), bowl(200)],
  },
  // little is enough
  {
    beams: funnel(0, -40),
    walls: [{ starpos: { x: -200, y: 170 }, endpos: { x: 200, y: 170 }, day: 0.4, speed: 90, width: 24, height: 80 }],
    pieces: [...row(300, 3, 7, 4), bowl(0)],
  },
  // everything at once
  {
    beams: mouth(2).beams,
    pieces: [
      slider(3, -200, 200, 310, 60),
      slider(2, 200, -200, 210, 60),
      fan(-262, 170),
      fan(262, 170),
      lock(12, 0, 110, 200),
      ...mouth(2).pieces,
    ],
  },
];
