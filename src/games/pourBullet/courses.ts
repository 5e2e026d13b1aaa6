import { bowl, type Course, fan, funnel, gate, lock, row, slider, spring, weapon, wideGate } from "./course";

/** All runs through one wide gate into the bowl. */
const mouth = (num: number, x = 0, slope = 0.4) => ({
  beams: funnel(x, 58, 96, slope),
  pieces: [wideGate(num, x, 8), bowl(x)],
});

/**
 * Machines through which bullets fall, by level. The jaw begins at the left wall, and what falls there must not be
 * enough. Gates need 80 pixels between their heights: a bullet that touches two at once becomes more without end.
 */
export const courses: readonly Course[] = [
  // three gates, and one for all: whoever dares to aim gets more
  {
    beams: mouth(2).beams,
    pieces: [gate(3, -179, 290), wideGate(5, 0, 290), gate(8, 179, 290), weapon(0, 180), ...mouth(2).pieces],
  },
  // pins above the gates: nobody aims well, and nobody has to
  {
    beams: mouth(4).beams,
    pegs: [
      [-180, 312],
      [-90, 312],
      [0, 312],
      [90, 312],
      [180, 312],
      [-135, 270],
      [-45, 270],
      [45, 270],
      [135, 270],
    ],
    pieces: [gate(5, -179, 206), wideGate(4, 0, 206), gate(3, 179, 206), weapon(0, 108), ...mouth(4).pieces],
  },
  // gates that come and go: whoever follows one misses none
  {
    beams: mouth(4).beams,
    pieces: [slider(4, -230, -80, 290, 30), slider(5, 230, 80, 290, 30), weapon(0, 170), ...mouth(4).pieces],
  },
  // a lid on the funnel: when it breaks, all comes at once
  {
    beams: mouth(3).beams,
    pieces: [...row(300, 3, 5, 6), lock(16, 0, 110, 200), weapon(-200, 196), ...mouth(3).pieces],
  },
  // a spring throws whoever misses back into the best gate
  {
    beams: [...mouth(3).beams, [144, 150, 144, 240]],
    pieces: [
      wideGate(4, 16, 300),
      gate(3, -181, 300),
      spring(230, 174, { x: -160, y: 520 }),
      weapon(-40, 170),
      ...mouth(3).pieces,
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
      lock(8, 244, 174),
      weapon(240, 80),
      fan(-240, 84),
      wideGate(4, 10, 88),
      bowl(10),
    ],
  },
  // a roof wanders over the gates, and keeps whatever is below it dry
  {
    beams: mouth(2).beams,
    walls: [{ starpos: { x: -184, y: 292 }, endpos: { x: 184, y: 292 }, day: 3, speed: 60, length: 190, angle: 24 }],
    pieces: [...row(198, 5, 4, 6), weapon(0, 100), ...mouth(2).pieces],
  },
  // the greatest numbers feed greedy fans, and never see the mouth
  {
    beams: mouth(2).beams,
    pieces: [...row(300, 7, 8, 9), fan(0, 190), fan(188, 190), weapon(-180, 194), ...mouth(2).pieces],
  },
  // a leap: only who takes a long run-up flies under the roof
  {
    beams: [...mouth(3, -60).beams, [326, 320, 150, 230], [150, 230, 100, 228], [-190, 270, -25, 320]],
    pieces: [gate(3, -90, 130), weapon(60, 306), ...mouth(3, -60).pieces],
  },
  // stairs: only who begins at the top takes every step
  {
    beams: [
      [-326, 290, 172, 226],
      [326, 128, -168, 58],
    ],
    pieces: [gate(2, 100, 330), gate(2, 240, 184), weapon(40, 154), gate(4, -236, 8), bowl(-200)],
  },
  // the best gate is locked, and opens for whoever insists
  {
    beams: mouth(3).beams,
    pieces: [...row(260, 5, 3, 3), lock(6, -184, 330), weapon(0, 150), ...mouth(3).pieces],
  },
  // two gates that never stay together: the greater one is worth the way
  {
    beams: mouth(5).beams,
    pieces: [slider(3, -200, 200, 310, 50), slider(2, 200, -200, 210, 50), weapon(0, 112), ...mouth(5).pieces],
  },
  // two mouths: the greater number above leads to the lesser one below
  {
    beams: [
      [-326, 190, -156, 110],
      [326, 190, 156, 110],
      [-48, 110, 0, 220],
      [48, 110, 0, 220],
      [-166, 28, -122, -22],
      [166, 28, 122, -22],
    ],
    pieces: [gate(3, -184, 300), gate(6, 184, 300), gate(6, -78, 66), gate(2, 78, 66), weapon(0, 298), bowl(0)],
  },
  // a bowl in the corner, and the best gate is the farthest from it
  {
    beams: mouth(3, -190, 0.22).beams,
    pieces: [...row(310, 2, 3, 5), weapon(200, 206), ...mouth(3, -190).pieces],
  },
  // a spring below one gate throws into the other
  {
    beams: mouth(4).beams,
    pieces: [
      gate(2, -140, 170),
      gate(2, 200, 300),
      spring(200, 190, { x: -435, y: 250 }),
      weapon(34, 118),
      ...mouth(4).pieces,
    ],
  },
  // two lids: below the best gate nothing comes through for a while
  {
    beams: mouth(3).beams,
    pieces: [
      ...row(310, 4, 2, 3),
      lock(12, -184, 220, 130),
      lock(12, 0, 110, 200),
      weapon(200, 208),
      ...mouth(3).pieces,
    ],
  },
  // a gate in flight, past a greedy fan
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
    pieces: [slider(2, -190, 110, 330, 40), gate(2, -240, 184), weapon(-40, 154), gate(4, 236, 8), bowl(200)],
  },
  // a single great gate, which rests at one wall and then at the other
  {
    beams: funnel(0, -40),
    pieces: [slider(7, -200, 200, 290, 80, 7), bowl(0)],
  },
  // everything at once
  {
    beams: mouth(2).beams,
    pieces: [
      slider(3, -200, 200, 310, 60),
      slider(2, 130, -130, 212, 60),
      fan(-262, 164),
      fan(262, 164),
      lock(12, 0, 110, 200),
      ...mouth(2).pieces,
    ],
  },
];
