import { Component, Emitter } from "#engine";
import { GASFactory } from "./GASFactory";
import type { IAbility } from "./IAbility";
import type { IEffect } from "./IEffect";

type AbilityClass = new () => IAbility;
type EffectClass = new () => IEffect<never>;
type TagIndex<Class> = Map<string, Class[]>;

/** The abilities and effects of one node: at most one of each class, by which it is asked for. */
export class IGASComponent extends Component {
  /** Sent with the class in question. */
  static readonly EventType = {
    ON_ADD_ABILITY: "ON_ADD_ABILITY",
    ON_ACTIVATE_ABILITY: "ON_ACTIVATE_ABILITY",
    ON_REMOVE_ABILITY: "ON_REMOVE_ABILITY",
    ON_ADD_EFFECT: "ON_ADD_EFFECT",
    ON_REMOVE_EFFECT: "ON_REMOVE_EFFECT",
  } as const;

  readonly event = new Emitter();
  private readonly _abilitys = new Map<AbilityClass, IAbility>();
  /** Those that cannot be activated for the time being. */
  private readonly _disabledAbilitys = new Map<AbilityClass, IAbility>();
  private readonly _effects = new Map<EffectClass, IEffect<never>>();
  private readonly _abilityTags = new Set<string>();
  private readonly _effectTags = new Set<string>();
  private readonly _abilityByTag: TagIndex<AbilityClass> = new Map();
  private readonly _effectByTag: TagIndex<EffectClass> = new Map();

  override lateUpdate(dt: number): void {
    this.updateEffect(dt);
  }

  // ---- abilities ----

  /** It does nothing before it is activated. */
  addAbility<T extends IAbility>(type: new () => T): T {
    this.event.emit(IGASComponent.EventType.ON_ADD_ABILITY, type);
    const held = this._abilitys.get(type);
    if (held) return held as T;
    const ability = GASFactory.Instance.get(type, this);
    this._abilitys.set(type, ability);
    ability.onAdd();
    this.updateTag();
    return ability;
  }

  activateAbility(type: AbilityClass): void {
    const ability = this._abilitys.get(type);
    if (!ability || this._disabledAbilitys.has(type)) return;
    ability.activate();
    this.event.emit(IGASComponent.EventType.ON_ACTIVATE_ABILITY, type);
  }

  deactivateAbility(type: AbilityClass): void {
    const ability = this._abilitys.get(type);
    if (!ability) return;
    this._disabledAbilitys.set(type, ability);
    ability.deactivate();
  }

  /** From now on it can be activated again. */
  cancelDeactivateAbility(type: AbilityClass): void {
    this._disabledAbilitys.delete(type);
  }

  removeAbility(type: AbilityClass): void {
    this.event.emit(IGASComponent.EventType.ON_REMOVE_ABILITY, type);
    const ability = this._abilitys.get(type);
    if (!ability) return;
    this._abilitys.delete(type);
    this._disabledAbilitys.delete(type);
    ability.onRemove();
    this.updateTag();
    ability.deactivate();
    GASFactory.Instance.put(ability);
  }

  clearAbility(): void {
    const abilities = [...this._abilitys.values()];
    this._abilitys.clear();
    this._disabledAbilitys.clear();
    this.updateTag();
    for (const ability of abilities) {
      ability.deactivate();
      GASFactory.Instance.put(ability);
    }
  }

  hasAbility(type: AbilityClass): boolean {
    return this._abilitys.has(type);
  }

  getAbility<T extends IAbility>(type: new () => T): T | undefined {
    return this._abilitys.get(type) as T | undefined;
  }

  // ---- effects ----

  /** One that lasts already goes on as it is. An effect may be over before this returns. */
  addEffect<Args extends unknown[]>(type: new () => IEffect<Args>, ...args: Args): IEffect<Args> {
    this.event.emit(IGASComponent.EventType.ON_ADD_EFFECT, type);
    const held = this._effects.get(type);
    if (held) return held as IEffect<Args>;
    const effect = GASFactory.Instance.get(type, this);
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
    GASFactory.Instance.put(effect);
  }

  clearEffect(): void {
    for (const effect of this._effects.values()) GASFactory.Instance.put(effect);
    this._effects.clear();
    this.updateTag();
  }

  hasEffect(type: EffectClass): boolean {
    return this._effects.has(type);
  }

  getEffect<T extends IEffect<never>>(type: new () => T): T | undefined {
    return this._effects.get(type) as T | undefined;
  }

  // ---- tags ----

  getAbilityTags(): string[] {
    return [...this._abilityTags];
  }

  getEffectTags(): string[] {
    return [...this._effectTags];
  }

  getAbilityByTag(tag: string): readonly AbilityClass[] {
    return this._abilityByTag.get(tag) ?? [];
  }

  getEffectByTag(tag: string): readonly EffectClass[] {
    return this._effectByTag.get(tag) ?? [];
  }

  updateTag(): void {
    index(this._abilitys, this._abilityTags, this._abilityByTag);
    index(this._effects, this._effectTags, this._effectByTag);
  }
}

function index<Class>(
  parts: ReadonlyMap<Class, { readonly tags: readonly string[] }>,
  all: Set<string>,
  byTag: TagIndex<Class>,
): void {
  all.clear();
  byTag.clear();
  for (const [type, { tags }] of parts) {
    for (const tag of tags) {
      all.add(tag);
      const classes = byTag.get(tag);
      if (classes) classes.push(type);
      else byTag.set(tag, [type]);
    }
  }
}
