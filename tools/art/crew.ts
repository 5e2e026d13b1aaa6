import { type ChildProcess, fork } from "node:child_process";
import { availableParallelism } from "node:os";
import { type Job, work } from "./work";

/** Jobs for which another process is worth its start. */
const SHARE = 3;

/** Does jobs, several at once if there are many. */
export class Crew {
  private readonly idle: ChildProcess[] = [];

  /** Returns what went wrong; after each job somebody may tell how far the work has come. */
  async doAll(jobs: readonly Job[], onDone: () => void = () => {}): Promise<string[]> {
    const waiting = [...jobs];
    const errors: string[] = [];
    const count = Math.min(Math.floor(jobs.length / SHARE), availableParallelism() - 1);
    const helpers = Array.from(
      { length: count },
      () => this.idle.pop() ?? fork("tools/run.mjs", ["tools/art/worker.ts"]),
    );
    const take = async (doIt: (job: Job) => Promise<string>): Promise<void> => {
      for (let job = waiting.shift(); job; job = waiting.shift()) {
        const error = await doIt(job);
        if (error) errors.push(error);
        onDone();
      }
    };
    await Promise.all([take(work), ...helpers.map((helper) => take((job) => ask(helper, job)))]);
    this.idle.push(...helpers);
    return errors;
  }

  letGo(): void {
    for (const helper of this.idle) helper.disconnect();
  }
}

const ask = (helper: ChildProcess, job: Job): Promise<string> =>
  new Promise((resolve, reject) => {
    const onExit = (code: number | null): void => reject(new Error(`a drawing process ended with ${code}`));
    helper.once("exit", onExit).once("message", (error: string) => {
      helper.off("exit", onExit);
      resolve(error);
    });
    helper.send(job);
  });
