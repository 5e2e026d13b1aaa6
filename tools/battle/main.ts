import { parseArgs } from "node:util";
import { play, playOnRequest } from "./crew";
import { lineOf, summaryOf } from "./report";
import { type Strength, strengths } from "./strengths";

const { log } = console;

const help = `npm run battle -- <stage> [options]     one stage, such as 1-1, or "all" of those that are balanced
  --seeds 20     how many battles, from the seeds 1, 2, 3 …
  --seed 7       only this one
  --level 5      role level of the hero, and
  --boxes 30     boxes of equipment that he has opened, where they are not those that the stage is made for
  --still        the hero never walks`;

if (process.send) playOnRequest();
else await command();

async function command(): Promise<void> {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      seeds: { type: "string", default: "20" },
      seed: { type: "string" },
      level: { type: "string" },
      boxes: { type: "string" },
      still: { type: "boolean", default: false },
    },
  });
  const [wish = ""] = positionals;
  const stages = wish === "all" ? Object.keys(strengths) : [wish];
  if (!stages.every((stage) => /^\d+-\d+$/.test(stage))) {
    log(help);
    return;
  }
  const seeds = values.seed ? [Number(values.seed)] : Array.from({ length: Number(values.seeds) }, (_, i) => i + 1);
  const isStill = values.still;
  const battles = stages.flatMap((stage) =>
    seeds.map((seed) => ({ stage, seed, strength: strengthFor(stage), isStill })),
  );
  const outcomes = await play(battles);
  for (const stage of stages) {
    const own = outcomes.splice(0, seeds.length);
    for (const [i, outcome] of own.entries()) log(lineOf(stage, seeds[i] as number, outcome));
    log(summaryOf(stage, strengthFor(stage), own));
  }

  function strengthFor(stage: string): Strength {
    const { level, boxes } = strengths[stage] ?? { level: 1, boxes: 0 };
    return { level: Number(values.level ?? level), boxes: Number(values.boxes ?? boxes) };
  }
}
