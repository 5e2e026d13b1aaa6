import { assets } from "#engine";
import { gameResMag } from "../../src/framework/assets/GameResMag";

/** The longest that something takes to arrive, in milliseconds. Now and then it never does. */
const DELAY = 6000;
const NEVER = 1e9;

/** Brings half of what the game asks for at once, and loses a little. */
export class SlowLine {
  isGood = false;
  /** Ends what is on its way, well or badly. */
  private readonly coming = new Set<(isThere: boolean) => void>();

  constructor(private readonly chance: () => number) {}

  /** A new page has nothing yet. */
  connect(): void {
    for (const name of [...gameResMag.bundleMap.keys()]) gameResMag.removeBundle(name);
    assets.beforeLoad = () => this.bring();
  }

  /** The page is closed, and nobody waits any more. */
  cut(): void {
    assets.beforeLoad = null;
    for (const end of [...this.coming]) end(false);
  }

  /** From now on everything comes at once, also what was on its way. */
  mend(): void {
    this.isGood = true;
    for (const end of [...this.coming]) end(true);
  }

  private bring(): void | Promise<void> {
    const luck = this.chance();
    if (this.isGood || luck < 0.5) return;
    if (luck < 0.53) throw new Error("offline");
    return new Promise((resolve, reject) => {
      const end = (isThere: boolean): void => {
        this.coming.delete(end);
        if (isThere) resolve();
        else reject(new Error("offline"));
      };
      this.coming.add(end);
      setTimeout(end, luck < 0.533 ? NEVER : DELAY * this.chance() ** 3, true);
    });
  }
}
