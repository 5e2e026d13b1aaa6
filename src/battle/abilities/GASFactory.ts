import type { IAbility } from "./IAbility";
import type { IEffect } from "./IEffect";
import type { IGASComponent } from "./IGASComponent";

/** As many of each class wait for their next use. */
const CAPACITY = 10;

type Part = IAbility | IEffect<never>;

/** Hands out abilities and effects, and takes them back: a horde needs new ones all the time. */
export class GASFactory {
  private static instance: GASFactory | null = null;
  private readonly _effectPool = new Map<unknown, Part[]>();

  static get Instance(): GASFactory {
    GASFactory.instance ??= new GASFactory();
    return GASFactory.instance;
  }

  get<T extends Part>(type: new () => T, owner: IGASComponent): T {
    const idle = this._effectPool.get(type);
    if (!idle) this._effectPool.set(type, []);
    const part = (idle?.pop() as T | undefined) ?? new type();
    part.gasCom = owner;
    return part;
  }

  put(part: Part): void {
    const idle = this._effectPool.get(part.constructor);
    if (!idle || idle.length >= CAPACITY) return;
    part.reset();
    idle.push(part);
  }
}
