import { RATE } from "../sound/signal";
import type { Order } from "./sound-worker";

/** Milliseconds that a line which may be lost has to come back. */
const REST = 2000;

export interface Job {
  /** Told when its turn comes: null if nobody wants it any more. */
  order: () => Order | null;
  /** Null if it could not be made. */
  done: (made: AudioBuffer | null) => void;
}

/** Has samples made in a worker, one job after the other. */
export class Workshop {
  private worker = this.open();
  private readonly jobs: Job[] = [];
  private current: Job | null = null;

  /** What is to be heard now goes before all that was only prepared. */
  take(job: Job, isUrgent: boolean): void {
    if (isUrgent) this.jobs.unshift(job);
    else this.jobs.push(job);
    this.goOn();
  }

  private open(): Worker {
    const worker = new Worker(new URL("./sound-worker.ts", import.meta.url), { type: "module" });
    worker.onmessage = ({ data }: MessageEvent<Float32Array<ArrayBuffer>[]>) => this.finish(data);
    worker.onerror = ({ message }) => {
      console.error(`A sound could not be made: ${message || "its maker did not come"}`);
      worker.terminate();
      setTimeout(() => {
        this.worker = this.open();
        this.finish([]);
      }, REST);
    };
    return worker;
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
    job?.done(bufferOf(sides));
    this.goOn();
  }
}

function bufferOf(sides: readonly Float32Array<ArrayBuffer>[]): AudioBuffer | null {
  const length = sides[0]?.length;
  if (!length) return null;
  const buffer = new AudioBuffer({ length, numberOfChannels: sides.length, sampleRate: RATE });
  sides.forEach((side, k) => {
    buffer.copyToChannel(side, k);
  });
  return buffer;
}
