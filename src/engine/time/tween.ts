import { attempt, noteFailure } from "../core/attempt";
import { Component } from "../core/component";
import { Node } from "../core/node";
import { setterOf } from "../core/setters";
import { type Easing, type EasingName, easing } from "./easing";
import { frame, HAIR } from "./frame";

/** A part of a tween. Actions hold their own progress, so each belongs to one running tween. */
interface Action {
  begin(target: object): void;
  /** Goes on by `dt`; returns the time left over once it is done, or −1 while it is not. */
  step(target: object, dt: number): number;
}

type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };
type Fields = Record<string, number>;

interface Point {
  x: number;
  y: number;
}

/** Something that runs from 0 to 1 over a time. */
abstract class Span implements Action {
  private elapsed = 0;

  constructor(
    private readonly duration: number,
    private readonly ease: Easing,
  ) {}

  begin(target: object): void {
    this.elapsed = 0;
    this.prepare(target);
  }

  step(target: object, dt: number): number {
    this.elapsed += dt;
    const over = this.elapsed - this.duration;
    if (over < -HAIR) {
      this.apply(target, this.ease(this.elapsed / this.duration));
      return -1;
    }
    this.finish(target);
    return Math.max(0, over);
  }

  protected abstract prepare(target: object): void;
  protected abstract apply(target: object, k: number): void;
  protected abstract finish(target: object): void;
}

type Mix = (from: number, to: number, k: number) => number;

const part = (from: number, to: number, k: number, shift: number): number => {
  const start = (from >> shift) & 255;
  const value = start + (((to >> shift) & 255) - start) * k;
  return Math.max(0, Math.min(255, Math.round(value))) << shift;
};

/** Between two colours 0xrrggbb. */
const blend: Mix = (from, to, k) => part(from, to, k, 16) | part(from, to, k, 8) | part(from, to, k, 0);

const mix: Mix = (from, to, k) => from + (to - from) * k;

/** Moves number fields to given values, or by given amounts; colours change in each of their parts. */
class Change extends Span {
  private readonly keys: string[];
  private readonly set: ReturnType<typeof setterOf>[];
  private readonly between: Mix[];
  private readonly from: number[] = [];
  private readonly to: number[] = [];

  constructor(
    duration: number,
    private readonly goal: Fields,
    private readonly relative: boolean,
    ease: Easing,
  ) {
    super(duration, ease);
    this.keys = Object.keys(goal);
    this.set = this.keys.map(setterOf);
    this.between = this.keys.map((key) => (/color$/i.test(key) ? blend : mix));
  }

  protected prepare(target: Fields): void {
    this.keys.forEach((key, i) => {
      const from = target[key] as number;
      this.from[i] = from;
      this.to[i] = (this.goal[key] as number) + (this.relative ? from : 0);
    });
  }

  protected apply(target: Fields, k: number): void {
    for (let i = 0; i < this.keys.length; i++) {
      const between = this.between[i] as Mix;
      this.set[i]?.(target, between(this.from[i] as number, this.to[i] as number, k));
    }
  }

  protected finish(target: Fields): void {
    for (let i = 0; i < this.keys.length; i++) this.set[i]?.(target, this.to[i] as number);
  }
}

/** A cubic Bézier path. */
class Path extends Span {
  private x0 = 0;
  private y0 = 0;

  constructor(
    duration: number,
    private readonly points: readonly [Point, Point, Point],
    private readonly relative: boolean,
    ease: Easing,
  ) {
    super(duration, ease);
  }

  protected prepare(target: Point): void {
    this.x0 = target.x;
    this.y0 = target.y;
  }

  protected apply(target: Point, k: number): void {
    const [p1, p2, p3] = this.points;
    const ox = this.relative ? this.x0 : 0;
    const oy = this.relative ? this.y0 : 0;
    const r = 1 - k;
    const a = r * r * r;
    const b = 3 * r * r * k;
    const c = 3 * r * k * k;
    const d = k * k * k;
    target.x = a * this.x0 + b * (p1.x + ox) + c * (p2.x + ox) + d * (p3.x + ox);
    target.y = a * this.y0 + b * (p1.y + oy) + c * (p2.y + oy) + d * (p3.y + oy);
  }

  protected finish(target: Point): void {
    this.apply(target, 1);
  }
}

/** Calls a function with the progress, for what no field can say. */
class Custom extends Span {
  constructor(
    duration: number,
    private readonly call: (k: number) => void,
    ease: Easing,
  ) {
    super(duration, ease);
  }

  protected prepare(): void {}
  protected apply(_: object, k: number): void {
    this.call(k);
  }
  protected finish(): void {
    this.call(1);
  }
}

class Delay implements Action {
  private left = 0;

  constructor(private readonly seconds: number) {}

  begin(): void {
    this.left = this.seconds;
  }
  step(_: object, dt: number): number {
    this.left -= dt;
    return this.left > HAIR ? -1 : Math.max(0, -this.left);
  }
}

class Call implements Action {
  constructor(private readonly call: () => void) {}

  begin(): void {}
  step(_: object, dt: number): number {
    attempt(this.call, undefined);
    return dt;
  }
}

class Sequence implements Action {
  readonly actions: Action[] = [];
  private at = 0;

  begin(target: object): void {
    this.at = 0;
    this.actions[0]?.begin(target);
  }

  step(target: object, dt: number): number {
    let left = dt;
    while (this.at < this.actions.length) {
      left = (this.actions[this.at] as Action).step(target, left);
      if (left < 0 || isCut(target)) return -1;
      this.at++;
      this.actions[this.at]?.begin(target);
    }
    return left;
  }
}

class Parallel implements Action {
  private readonly running: boolean[] = [];
  private left = 0;

  constructor(private readonly actions: readonly Action[]) {}

  begin(target: object): void {
    this.left = Number.POSITIVE_INFINITY;
    this.actions.forEach((action, i) => {
      this.running[i] = true;
      action.begin(target);
    });
  }

  step(target: object, dt: number): number {
    let waiting = false;
    for (let i = 0; i < this.actions.length; i++) {
      if (!this.running[i] || isCut(target)) continue;
      const left = (this.actions[i] as Action).step(target, dt);
      if (left < 0) waiting = true;
      else {
        this.running[i] = false;
        this.left = Math.min(this.left, left);
      }
    }
    return waiting ? -1 : Math.min(this.left, dt);
  }
}

class Repeat implements Action {
  private left = 0;

  constructor(
    private readonly action: Action,
    private readonly times: number,
  ) {}

  begin(target: object): void {
    this.left = this.times;
    this.action.begin(target);
  }

  step(target: object, dt: number): number {
    let rest = dt;
    while (this.left > 0) {
      const before = rest;
      rest = this.action.step(target, rest);
      if (rest < 0) return -1;
      this.left--;
      this.action.begin(target);
      if (rest === before && this.left === Number.POSITIVE_INFINITY) return -1; // a round that takes no time: one a frame
    }
    return rest;
  }
}

/** The tween that is being stepped, until it is stopped. */
let stepping: object | null = null;

/** Whether a call has just stopped the tween that makes it, or destroyed its target: what was still to come is dropped. */
const isCut = (target: object): boolean => stepping === null || isGone(target);

const running: Tween<object>[] = [];
const counts = new Map<object, number>();

/**
 * Changes a target over time: `tween(node).to(0.3, { scale: 1 }, "backOut").call(done).start()`.
 * The first change comes one frame after the start. It ends silently with its target, and stands still while the
 * target's node is inactive.
 */
export class Tween<T extends object> {
  private readonly sequence = new Sequence();
  /** In the list of running tweens, which a stopped one leaves only at the next step. */
  isListed = false;
  private isRunning = false;
  private born = -1;

  constructor(readonly target: T) {}

  to(duration: number, fields: Numbers<T>, ease?: EasingName | Easing): this {
    return this.add(new Change(duration, fields as Fields, false, easing(ease)));
  }

  by(duration: number, fields: Numbers<T>, ease?: EasingName | Easing): this {
    return this.add(new Change(duration, fields as Fields, true, easing(ease)));
  }

  /** Two control points and the end. */
  path(duration: number, points: readonly [Point, Point, Point], ease?: EasingName | Easing): this {
    return this.add(new Path(duration, points, false, easing(ease)));
  }

  /** Like `path`, with points that are measured from the start. */
  pathBy(duration: number, points: readonly [Point, Point, Point], ease?: EasingName | Easing): this {
    return this.add(new Path(duration, points, true, easing(ease)));
  }

  /** Calls the function with the progress from 0 to 1 in every frame. */
  custom(duration: number, call: (k: number) => void, ease?: EasingName | Easing): this {
    return this.add(new Custom(duration, call, easing(ease)));
  }

  delay(seconds: number): this {
    return this.add(new Delay(seconds));
  }

  call(callback: () => void): this {
    return this.add(new Call(callback));
  }

  /** One after another. */
  chain(...tweens: Tween<T>[]): this {
    for (const tween of tweens) this.add(tween.sequence);
    return this;
  }

  /** All at once; goes on when the last is done. */
  parallel(...tweens: Tween<T>[]): this {
    return this.add(new Parallel(tweens.map((tween) => tween.sequence)));
  }

  repeat(times: number, tween: Tween<T>): this {
    return this.add(new Repeat(tween.sequence, times));
  }

  repeatForever(tween: Tween<T>): this {
    return this.repeat(Number.POSITIVE_INFINITY, tween);
  }

  /** Begins, or begins anew. */
  start(): this {
    this.stop();
    this.isRunning = true;
    this.born = frame.count;
    this.sequence.begin(this.target);
    if (!this.isListed) running.push(this as unknown as Tween<object>);
    this.isListed = true;
    counts.set(this.target, (counts.get(this.target) ?? 0) + 1);
    return this;
  }

  /** Starts, and resolves at the end; a tween that is stopped never resolves. */
  promise(): Promise<void> {
    return new Promise((resolve) => this.call(resolve).start());
  }

  stop(): void {
    if (!this.isRunning) return;
    this.isRunning = false;
    if (stepping === this) stepping = null;
    const left = (counts.get(this.target) ?? 1) - 1;
    if (left > 0) counts.set(this.target, left);
    else counts.delete(this.target);
  }

  /** The engine's step; false when the tween is over. */
  step(dt: number): boolean {
    if (!this.isRunning) return false;
    if (this.born === frame.count) return true;
    stepping = this;
    if (isGone(this.target)) this.stop();
    else if (!stands(this.target) && this.sequence.step(this.target, dt) >= 0) this.stop();
    return this.isRunning;
  }

  private add(action: Action): this {
    this.sequence.actions.push(action);
    return this;
  }
}

export const tween = <T extends object>(target: T): Tween<T> => new Tween(target);

/** Stops all tweens of a target; what they would still have called is dropped. */
export function stopTweens(target: object): void {
  if (!counts.has(target)) return;
  for (const tween of running) if (tween.target === target) tween.stop();
}

export const isTweening = (target: object): boolean => counts.has(target);

export function stepTweens(dt: number): void {
  const count = running.length;
  let kept = 0;
  for (let i = 0; i < count; i++) {
    const tween = running[i] as Tween<object>;
    let goesOn = false;
    try {
      goesOn = tween.step(dt);
    } catch (error) {
      tween.stop();
      noteFailure(error);
    }
    if (goesOn) running[kept++] = tween;
    else tween.isListed = false;
  }
  for (let i = count; i < running.length; i++) running[kept++] = running[i] as Tween<object>;
  running.length = kept;
}

const isGone = (target: object): boolean => (target instanceof Node || target instanceof Component) && !target.isValid;

function stands(target: object): boolean {
  if (target instanceof Node) return !target.isActive;
  return target instanceof Component && !target.node.isActive;
}
