/** What can be used again once it is back in its initial state. */
export interface Poolable {
  reset(): void;
}

const BATCH = 10;

/** Keeps plain objects that battles make in great numbers, by their class. */
export class ObjectPoolManager {
  private static instance: ObjectPoolManager | null = null;
  private readonly _poolMap = new Map<unknown, Poolable[]>();

  static getInstance(): ObjectPoolManager {
    ObjectPoolManager.instance ??= new ObjectPoolManager();
    return ObjectPoolManager.instance;
  }

  get<T extends Poolable>(type: new () => T): T {
    const idle = this.idleOf(type);
    if (idle.length === 0) for (let i = 0; i < BATCH; i++) idle.push(new type());
    return idle.pop() as T;
  }

  put(object: Poolable): void {
    object.reset();
    this.idleOf(object.constructor).push(object);
  }

  private idleOf(type: unknown): Poolable[] {
    let idle = this._poolMap.get(type);
    if (!idle) {
      idle = [];
      this._poolMap.set(type, idle);
    }
    return idle;
  }
}
