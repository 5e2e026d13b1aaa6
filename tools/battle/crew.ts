import { type ChildProcess, fork } from "node:child_process";
import { availableParallelism } from "node:os";

/** Cores that stay free for whoever works here meanwhile. */
const FREE = 2;

/** Does many jobs at the same time, each worker in a process of his own. What comes out keeps the order. */
export async function share<Job, Result>(jobs: readonly Job[]): Promise<Result[]> {
  const results: Result[] = [];
  const left = jobs.entries();
  await employ<readonly [number, Job], Result>(
    () => left.next().value ?? null,
    ([, job]) => job,
    ([i], result) => {
      results[i] = result;
    },
    jobs.length,
  );
  return results;
}

/** Asks for one task after the other, until there is none. Each may depend on what came of those before it. */
export async function employ<Task, Result>(
  next: () => Task | null,
  jobOf: (task: Task) => unknown,
  take: (task: Task, result: Result) => void,
  most = Number.POSITIVE_INFINITY,
): Promise<void> {
  const work = async (worker: ChildProcess): Promise<void> => {
    for (let task = next(); task; task = next()) take(task, await request(worker, jobOf(task)));
    worker.kill();
  };
  const workers = Math.min(most, Math.max(1, availableParallelism() - FREE));
  await Promise.all(Array.from({ length: workers }, () => work(fork(process.argv[1] as string))));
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
  process.on("message", async (job: Job) => {
    process.send?.(await work(job));
  });
}
