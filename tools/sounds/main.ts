import { parseArgs } from "node:util";
import { share, workOnRequest } from "../battle/crew";
import { type Listening, listen } from "./battle";
import type { Hearing } from "./hearing";
import { tellMemory } from "./memory";
import { headOf, lineOf, linesOf } from "./report";
import { soundSheet } from "./sheet";

const { log } = console;

const help = `npm run sounds -- [part of a name]     how loud and how alike clips are, and pictures of their spectra

npm run sounds -- battle 8-2 10        what is heard on a phone of battles: of a stage, and of a layer of the tower
  --seed 1

Recordings are left out.`;

if (process.send) workOnRequest<Listening, Hearing>(listen);
// what is loaded later may need what stands here, and would wait for an await
else void command();

async function command(): Promise<void> {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: { seed: { type: "string", default: "1" }, help: { type: "boolean", default: false } },
  });
  const [wish = "", ...places] = positionals;
  if (values.help || (wish === "battle" && places.length === 0)) log(help);
  else if (wish === "battle") await hearBattles(places, Number(values.seed));
  else await soundSheet(wish);
}

async function hearBattles(places: readonly string[], seed: number): Promise<void> {
  const hearings = await share<Listening, Hearing>(places.map((place) => ({ place, seed })));
  if (hearings.length === 1) for (const line of linesOf(hearings[0] as Hearing)) log(line);
  log(headOf());
  for (const [i, hearing] of hearings.entries()) log(lineOf(places[i] as string, hearing));
  log(await tellMemory());
}
