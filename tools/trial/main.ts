import { parseArgs } from "node:util";
import { type WayName, ways } from "../../src/trial/practice/ways";
import { share, workOnRequest } from "../battle/crew";
import { type Ascent, type Climb, climb } from "./climb";

const { log } = console;

const help = `npm run trial -- <layer> [options]    how far players come who pack in different ways, up to this layer
  --seeds 20     how many runs for each way, from the seeds 1, 2, 3 …
  --seed 7       only this one
  --from 5       they begin on this layer
  --ways ${Object.keys(ways).join(",")}
  --as 4-2       they are as strong as those who come to this stage`;

if (process.send) workOnRequest<Climb, Ascent>(climb);
else void command();

async function command(): Promise<void> {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      seeds: { type: "string", default: "20" },
      seed: { type: "string" },
      from: { type: "string", default: "1" },
      ways: { type: "string", default: Object.keys(ways).join(",") },
      as: { type: "string", default: "4-2" },
      help: { type: "boolean", default: false },
    },
  });
  const to = Number(positionals[0]);
  if (values.help || !(to > 0)) {
    log(help);
    return;
  }
  const from = Number(values.from);
  const seeds = values.seed ? [Number(values.seed)] : Array.from({ length: Number(values.seeds) }, (_, i) => i + 1);
  const names = values.ways.split(",") as WayName[];
  const climbs = names.flatMap((way) => seeds.map((seed): Climb => ({ way, seed, from, to, as: values.as })));
  const ascents = await share<Climb, Ascent>(climbs);
  for (const way of names) {
    const own = ascents.splice(0, seeds.length);
    if (seeds.length === 1) for (const line of layersOf(own)) log(line);
    log(summaryOf(way, own, from, to));
  }
}

const layersOf = (ascents: readonly Ascent[]): string[] =>
  ascents.flatMap(({ layers }) =>
    layers.map(({ layer, seconds, health, level }) => {
      const waves = seconds.map((wave) => wave.toFixed(0).padStart(3)).join("");
      return `layer ${layer}: waves of${waves} s, health ${Math.round(100 * health)} % at least, level ${level}`;
    }),
  );

/** How many came through each layer, and what ended the others. */
function summaryOf(way: string, ascents: readonly Ascent[], from: number, to: number): string {
  const through = Array.from({ length: to - from + 1 }, (_, i) => ascents.filter(({ won }) => won >= from + i).length);
  const lost = ascents.filter(({ lostIn }) => lostIn > 0);
  const waves = [1, 2, 3, 4, 5].map((wave) => lost.filter(({ lostIn }) => lostIn === wave).length);
  const slow = lost.filter(({ wasSlow }) => wasSlow).length;
  const layers = ascents.reduce((sum, { won }) => sum + won - from + 1, 0) / ascents.length;
  return [
    `${way.padEnd(10)} ${layers.toFixed(1)} layers  won by ${through.join(" ")} of ${ascents.length}`,
    `lost in wave ${waves.join("/")}, ${slow} for want of time`,
    sharesOf(ascents),
  ].join("; ");
}

function sharesOf(ascents: readonly Ascent[]): string {
  const sums = new Map<string, number>();
  for (const { damage } of ascents)
    for (const [name, taken] of Object.entries(damage)) sums.set(name, (sums.get(name) ?? 0) + taken);
  const whole = [...sums.values()].reduce((sum, part) => sum + part, 0) || 1;
  return [...sums]
    .sort(([, a], [, b]) => b - a)
    .map(([name, part]) => `${name} ${Math.round((100 * part) / whole)}%`)
    .join(" ");
}
