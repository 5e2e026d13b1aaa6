import type { Ability } from "./Ability";
import type { AbilityHolder } from "./AbilityHolder";
import type { Effect } from "./Effect";

type Part = Ability | Effect<never>;

/** Hands out abilities and effects, and takes them back: a horde needs new ones all the time. */
export class SpareParts {
  private readonly _effectPool = new Map<unknown, Part[]>();

  /** @param capacity as many of each class wait for their next use */
  constructor(private readonly capacity: number) {}

  get<T extends Part>(type: new () => T, owner: AbilityHolder): T {
    const idle = this._effectPool.get(type);
    if (!idle) this._effectPool.set(type, []);
    const part = (idle?.pop() as T | undefined) ?? new type();
    part.gasCom = owner;
    return part;
  }

  put(part: Part): void {
    const idle = this._effectPool.get(part.constructor);
    if (!idle || idle.length >= this.capacity) return;
    part.reset();
    idle.push(part);
  }
}
