import { type ChildProcess, fork } from "node:child_process";
import { availableParallelism } from "node:os";

/** Cores that stay free for whoever works here meanwhile. */
const FREE = 2;

/** Does many jobs at the same time, each worker in a process of his own. What comes out keeps the order. */
export async function share<Job, Result>(jobs: readonly Job[]): Promise<Result[]> {
  const results: Result[] = [];
  let next = 0;
  const work = async (worker: ChildProcess): Promise<void> => {
    while (next < jobs.length) {
      const i = next++;
      results[i] = await request(worker, jobs[i] as Job);
    }
    worker.kill();
  };
  const workers = Math.min(jobs.length, Math.max(1, availableParallelism() - FREE));
  await Promise.all(Array.from({ length: workers }, () => work(fork(process.argv[1] as string))));
  return results;
}

function request<Job, Result>(worker: ChildProcess, job: Job): Promise<Result> {
  return new Promise((resolve, reject) => {
    const fail = (code: number | null): void =>
      reject(new Error(`A battle broke off with code ${code}: ${JSON.stringify(job)}`));
    worker.once("exit", fail);
    worker.once("message", (result) => {
      worker.off("exit", fail);
      resolve(result as Result);
    });
    worker.send(job as object);
  });
}

/** The other side: does what it is sent. */
export function workOnRequest<Job, Result>(work: (job: Job) => Promise<Result>): void {
  console.log = console.group = () => {};
  process.on("message", async (job: Job) => {
    process.send?.(await work(job));
  });
}
