import { fork } from "node:child_process";
import { availableParallelism } from "node:os";
import type { Source } from "./sources";

/** Either a file whose pictures are to be drawn, or pictures to be packed together. */
export type Job = { draw: Source } | { pack: string; atlas: string; sources: string[] };

/** Does the jobs, several at once, and returns what went wrong. */
export async function doAll(jobs: readonly Job[]): Promise<string[]> {
  const waiting = [...jobs];
  const errors: string[] = [];
  const worker = (): Promise<void> =>
    new Promise((resolve, reject) => {
      const child = fork("tools/run.mjs", ["tools/art/worker.ts"]);
      const next = (): void => {
        const job = waiting.shift();
        if (job) child.send(job);
        else child.disconnect();
      };
      child.on("message", (error: string) => {
        if (error) errors.push(error);
        next();
      });
      child
        .on("error", reject)
        .on("exit", (code) => (code ? reject(new Error(`drawing ended with ${code}`)) : resolve()));
    });
  await Promise.all(Array.from({ length: Math.min(jobs.length, availableParallelism()) }, worker));
  return errors;
}
