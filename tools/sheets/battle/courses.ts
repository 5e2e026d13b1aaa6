import type { Beat } from "./beats";
import { ambush, boss, chase, guard, outset, type Scene, swarm, tide, volley, wall } from "./scenes";

/** A battle from its first to its last second, without names and without numbers of a stage. */
export interface Course {
  beats: readonly Beat[];
  /** Of the sheet. What the scenes leave free lets the common crowd change more often. */
  rows: number;
}

const MINUTE = 60;

function play(rows: number, ...scenes: readonly Scene[]): Course {
  let at = 0;
  const beats = scenes.flatMap((scene) => {
    const own = scene(at);
    if (scene !== boss) at += MINUTE;
    return own;
  });
  return { beats, rows };
}

/** A minute for each scene. */
export const courses = {
  /** The first battle of all. */
  meadow: play(23, outset, swarm, ambush, tide, boss),

  /** Six minutes. */
  trail: play(34, outset, swarm, guard, volley, boss, ambush, tide, boss),
  hunt: play(34, outset, chase, boss, swarm, guard, tide, ambush, boss),
  pass: play(34, outset, volley, boss, ambush, chase, tide, guard, boss),

  /** Eight minutes, the usual stage. */
  road: play(38, outset, swarm, guard, wall, boss, volley, tide, ambush, chase, boss),
  marsh: play(38, outset, chase, ambush, volley, boss, swarm, tide, wall, guard, boss),
  /** With a boss in every third of them. */
  feud: play(38, outset, guard, chase, boss, swarm, ambush, boss, volley, tide, wall, boss),
  ridge: play(38, outset, wall, swarm, boss, guard, volley, boss, ambush, tide, chase, boss),

  /** A chapter's last stage, with two tides. */
  siege: play(45, outset, swarm, tide, guard, boss, ambush, volley, tide, wall, boss),
  storm: play(45, outset, ambush, tide, chase, boss, guard, swarm, tide, volley, boss),

  /** Against the army of the event. */
  outpost: play(23, outset, volley, guard, tide, boss),
  stand: play(27, outset, wall, volley, tide, guard, boss),
} as const;
