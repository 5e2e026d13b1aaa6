import { cache } from "./cache";
import { type Cutout, draw } from "./draw";
import type { Job } from "./jobs";
import { pack } from "./pack";

// A process beside others that draw: it asks for jobs until there are none.
await new Promise<void>((resolve) => {
  process.on("disconnect", resolve).on("message", (job: Job) => {
    doJob(job).then(
      () => process.send?.(""),
      (error: Error) => process.send?.(error.message),
    );
  });
  process.send?.("");
});

async function doJob(job: Job): Promise<void> {
  if ("draw" in job) {
    const { cutouts, ...rest } = await draw(job.draw);
    cache.write(`${job.draw.key}.pixels`, cutouts);
    cache.write(job.draw.key, { ...rest, pictures: cutouts.map(({ path, atlas }) => ({ path, atlas })) });
    return;
  }
  const cutouts = job.sources.flatMap((key) => cache.read<Cutout[]>(`${key}.pixels`));
  cache.write(
    job.pack,
    await pack(
      job.atlas || "art",
      cutouts.filter(({ atlas }) => atlas === job.atlas),
    ),
  );
}
