import { type Component, noteFailure } from "#engine";

/**
 * A message that one part of the game sends and any number of others hear, at once and in the order in which they
 * first came. Every listener stands under its target, normally itself, and has one callback there.
 */
export class Delegate<Args extends unknown[] = []> {
  private readonly callbacks = new Map<object, (...args: Args) => void>();

  /**
   * Lets a component answer until it is disabled; what it begins to hear in its load step, it hears until it is
   * destroyed.
   */
  heardBy<T extends Component>(listener: T, answer: (this: T, ...args: Args) => void): void {
    this.addDelegate(answer, listener);
    listener.undoLater(() => this.removeDelegate(answer, listener));
  }

  /** For whoever is no component, and has to leave by himself. A target that is already there gets the new callback and keeps its turn. */
  addDelegate<T extends object>(callback: (this: T, ...args: Args) => void, target: T): void {
    this.callbacks.set(target, callback as (...args: Args) => void);
  }

  /** Without a target the callback goes from everyone who has it. */
  removeDelegate<T extends object>(callback: (this: T, ...args: Args) => void, target?: T): void {
    if (target) {
      if (this.callbacks.get(target) === callback) this.callbacks.delete(target);
      return;
    }
    for (const [owner, known] of this.callbacks) if (known === callback) this.callbacks.delete(owner);
  }

  /**
   * Listeners that leave during the call are skipped, those that come are still called. One that fails costs neither the
   * others nor the sender.
   */
  executeDelegates(...args: Args): void {
    for (const [target, callback] of this.callbacks) {
      try {
        callback.apply(target, args);
      } catch (error) {
        noteFailure(error);
      }
    }
  }

  clear(): void {
    this.callbacks.clear();
  }

  /** Who is listening. */
  get targets(): object[] {
    return [...this.callbacks.keys()];
  }
}
