import { cache } from "./cache";
import { type Cutout, draw } from "./draw";
import { pack } from "./pack";
import type { Source } from "./sources";

/** Either a file whose pictures are to be drawn, or files whose pictures are to be packed together. */
export type Job = { draw: Source } | { pack: string; name: string; atlas: string; sources: string[] };

/** Does a job and keeps what comes of it; returns what went wrong, or nothing. */
export async function work(job: Job): Promise<string> {
  try {
    if ("draw" in job) await drawAll(job.draw);
    else await packAll(job);
    return "";
  } catch (error) {
    return error instanceof Error ? error.message : String(error);
  }
}

async function drawAll(source: Source): Promise<void> {
  const { cutouts, ...rest } = await draw(source);
  cache.write(`${source.key}.pixels`, cutouts);
  cache.write(source.key, { ...rest, pictures: cutouts.map(({ path, atlas }) => ({ path, atlas })) });
}

async function packAll({ pack: key, name, atlas, sources }: Extract<Job, { pack: string }>): Promise<void> {
  const cutouts = sources.flatMap((source) => cache.read<Cutout[]>(`${source}.pixels`));
  const its = cutouts.filter((cutout) => cutout.atlas === atlas);
  cache.write(key, await pack(name, its));
}
