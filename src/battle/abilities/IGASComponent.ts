import { type AbilityClass, AbilityHolder, type EffectClass } from "../../framework/abilities/AbilityHolder";
import { GASFactory } from "./GASFactory";
import type { IEffect } from "./IEffect";

/** Abilities and effects of somebody in a battle: an effect that lasts is there once, and its events name its class. */
export class IGASComponent extends AbilityHolder {
  protected readonly factory = GASFactory.Instance;
  private readonly _effects = new Map<EffectClass, IEffect<never>>();

  /** Whoever gets the ability anew gets it whole. */
  override removeAbility(type: AbilityClass): void {
    super.removeAbility(type);
    this._disabledAbilitys.delete(type);
  }

  /** One that lasts already goes on as it is. An effect may be over before this returns. */
  addEffect<Args extends unknown[]>(type: new () => IEffect<Args>, ...args: Args): IEffect<Args> {
    this.event.emit(IGASComponent.EventType.ON_ADD_EFFECT, type);
    const held = this._effects.get(type);
    if (held) return held as IEffect<Args>;
    const effect = this.factory.get(type, this);
    this._effects.set(type, effect);
    this.updateTag();
    effect.immediately(...args);
    return effect;
  }

  /** Effects may end themselves and others, and begin new ones, which then take part at once. */
  updateEffect(dt: number): void {
    for (const effect of this._effects.values()) effect.duration(dt);
  }

  removeEffect(type: EffectClass): void {
    this.event.emit(IGASComponent.EventType.ON_REMOVE_EFFECT, type);
    const effect = this._effects.get(type);
    if (!effect) return;
    this._effects.delete(type);
    this.updateTag();
    this.factory.put(effect);
  }

  clearEffect(): void {
    for (const effect of this._effects.values()) this.factory.put(effect);
    this._effects.clear();
    this.updateTag();
  }

  hasEffect(type: EffectClass): boolean {
    return this._effects.has(type);
  }

  getEffect<T extends IEffect<never>>(type: EffectClass<T>): T | undefined {
    return this._effects.get(type) as T | undefined;
  }

  protected heldEffects(): ReadonlyMap<EffectClass, IEffect<never>> {
    return this._effects;
  }
}
