import { Component, Emitter } from "#engine";
import type { Ability } from "./Ability";
import type { Effect } from "./Effect";
import type { SpareParts } from "./SpareParts";

export type AbilityClass<T extends Ability = Ability> = new () => T;
export type EffectClass<T extends Effect<never> = Effect<never>> = new () => T;
type Tagged<Class> = Iterable<readonly [type: Class, part: { readonly tags: readonly string[] }]>;
type TagIndex<Class> = Map<string, Class[]>;

/**
 * The abilities of one node, at most one of each class, by which it is asked for. How effects add up is up to the game.
 * Only golden pigs and the defence of the wall use it; something new that happens to an enemy is a `BaseEnemyBuff_Kelm`.
 */
export abstract class AbilityHolder extends Component {
  static readonly EventType = {
    ON_ADD_ABILITY: "ON_ADD_ABILITY",
    ON_ACTIVATE_ABILITY: "ON_ACTIVATE_ABILITY",
    ON_REMOVE_ABILITY: "ON_REMOVE_ABILITY",
    ON_ADD_EFFECT: "ON_ADD_EFFECT",
    ON_REMOVE_EFFECT: "ON_REMOVE_EFFECT",
  } as const;

  readonly event = new Emitter();
  /** Where its abilities and effects come from, and go. */
  protected abstract readonly factory: SpareParts;
  private readonly _abilitys = new Map<AbilityClass, Ability>();
  /** Those that cannot be activated for the time being. */
  protected readonly _disabledAbilitys = new Map<AbilityClass, Ability>();
  private readonly _abilityTags = new Set<string>();
  private readonly _effectTags = new Set<string>();
  private readonly _abilityByTag: TagIndex<AbilityClass> = new Map();
  private readonly _effectByTag: TagIndex<EffectClass> = new Map();

  override lateUpdate(dt: number): void {
    this.updateEffect(dt);
  }

  abstract updateEffect(dt: number): void;

  /** It does nothing before it is activated. */
  addAbility<T extends Ability>(type: AbilityClass<T>): T {
    this.event.emit(AbilityHolder.EventType.ON_ADD_ABILITY, type);
    const held = this._abilitys.get(type);
    if (held) return held as T;
    const ability = this.factory.get(type, this);
    this._abilitys.set(type, ability);
    ability.onAdd();
    this.updateTag();
    return ability;
  }

  activateAbility(type: AbilityClass): void {
    const ability = this._abilitys.get(type);
    if (!ability || this._disabledAbilitys.has(type)) return;
    ability.activate();
    this.event.emit(AbilityHolder.EventType.ON_ACTIVATE_ABILITY, type);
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
    this.event.emit(AbilityHolder.EventType.ON_REMOVE_ABILITY, type);
    const ability = this._abilitys.get(type);
    if (!ability) return;
    this._abilitys.delete(type);
    ability.onRemove();
    this.updateTag();
    ability.deactivate();
    this.factory.put(ability);
  }

  clearAbility(): void {
    const abilities = [...this._abilitys.values()];
    this._abilitys.clear();
    this._disabledAbilitys.clear();
    this.updateTag();
    for (const ability of abilities) {
      ability.deactivate();
      this.factory.put(ability);
    }
  }

  hasAbility(type: AbilityClass): boolean {
    return this._abilitys.has(type);
  }

  getAbility<T extends Ability>(type: AbilityClass<T>): T | undefined {
    return this._abilitys.get(type) as T | undefined;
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
    index(this.heldEffects(), this._effectTags, this._effectByTag);
  }

  protected abstract heldEffects(): Tagged<EffectClass>;
}

function index<Class>(parts: Tagged<Class>, all: Set<string>, byTag: TagIndex<Class>): void {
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
