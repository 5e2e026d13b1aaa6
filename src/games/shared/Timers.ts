import { HAIR, takeOut } from "#engine";

/** Things that are to happen after so many seconds of a run. */
export class Timers {
  private readonly waiting: { left: number; act: () => void }[] = [];

  after(left: number, act: () => void): void {
    this.waiting.push({ left, act });
  }

  step(dt: number): void {
    for (const event of [...this.waiting]) {
      event.left -= dt;
      if (event.left > HAIR) continue;
      takeOut(this.waiting, event);
      event.act();
    }
  }
}
