import { RATE } from "../sound/signal";
import type { Order } from "./sound-worker";

export interface Job {
  /** Told when its turn comes: null if nobody wants it any more. */
  order: () => Order | null;
  done: (made: AudioBuffer) => void;
}

/** Has samples made in a worker, one job after the other. */
export class Workshop {
  private readonly worker = new Worker(new URL("./sound-worker.ts", import.meta.url), { type: "module" });
  private readonly jobs: Job[] = [];
  private current: Job | null = null;

  constructor() {
    this.worker.onmessage = ({ data }: MessageEvent<Float32Array<ArrayBuffer>[]>) => this.finish(data);
    this.worker.onerror = ({ message }) => {
      console.error(`A sound could not be made: ${message}`);
      this.finish([]);
    };
  }

  /** What is to be heard now goes before all that was only prepared. */
  take(job: Job, isUrgent: boolean): void {
    if (isUrgent) this.jobs.unshift(job);
    else this.jobs.push(job);
    this.goOn();
  }

  private goOn(): void {
    while (!this.current && this.jobs.length > 0) {
      const job = this.jobs.shift() as Job;
      const order = job.order();
      if (!order) continue;
      this.current = job;
      this.worker.postMessage(order);
    }
  }

  private finish(sides: readonly Float32Array<ArrayBuffer>[]): void {
    const job = this.current;
    this.current = null;
    const length = sides[0]?.length;
    if (length) {
      const made = new AudioBuffer({ length, numberOfChannels: sides.length, sampleRate: RATE });
      sides.forEach((side, k) => {
        made.copyToChannel(side, k);
      });
      job?.done(made);
    }
    this.goOn();
  }
}
