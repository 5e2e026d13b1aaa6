import { type CircleCollider, Component, type Node, type Vec2 } from "#engine";
import type { EnemyPrefabData } from "../../data/assets/enemyPrefabs";
import type { EnemyAniState } from "../../data/Enums_Kelm";
import type { EnemyConfigRow } from "../../data/enemies/EnemyConfigRow";
import type { BaseEnemyBuff_Kelm, BuffArgs } from "./BaseEnemyBuff_Kelm";
import type { BaseEnemyMovement_Kelm } from "./BaseEnemyMovement_Kelm";
import type { BaseEnemySkill_Kelm } from "./BaseEnemySkill_Kelm";

/** How strong an enemy comes, and whether he is one of a swarm that crosses the screen. */
export interface EnemySpawn {
  enemyLv: number;
  isGroup: boolean;
}

export type BuffClass = new () => BaseEnemyBuff_Kelm;

/** An enemy of any kind: its strength, its way, what it suffers and how it dies. Subclasses draw it. */
export abstract class BaseEnemy_Kelm extends Component {
  /** Turned by its horizontal scale to where the enemy goes. */
  scaleXNode!: Node;
  actNode!: Node;
  /** Shadow. */
  yy!: Node;

  declare circleCollider: CircleCollider;
  /** The middle of the body, for everything that aims. */
  readonly circleColliderPos: Vec2 = { x: 0, y: 0 };
  circleColliderPosOffsetY = 0;
  circoleColliderRadius = 0;
  isAlive = false;
  /** Nothing hurts him above 0; each cause adds 1 and takes it away again. */
  invulnerableState = 0;
  declare targetNode: Node;
  damagePoint = 10;
  /** What his bullets do. */
  damagePoint_range = 10;
  armor = 0;
  moveSpeed = 180;
  maxHp = 1000;
  currHp = 1000;
  floatTextOffsetY = 180;
  declare enemyData: EnemyConfigRow;
  declare prefabData: EnemyPrefabData;
  preKey = "";
  isOnKnockbackState = false;
  movementTs: BaseEnemyMovement_Kelm | null = null;
  isElite = false;
  isBoss = false;
  hpBarNode: Node | null = null;
  func_refreshHpBar: ((share: number) => void) | null = null;
  isCanAttackPlayer = false;
  attackTimer = 0;
  readonly skillArr: BaseEnemySkill_Kelm[] = [];
  currUsingSkillIndex = 0;
  readonly buffArr: BaseEnemyBuff_Kelm[] = [];
  /** Clips that the figure has. */
  aniNameArr: string[] = [];
  size_width = 0;
  size_height = 0;

  onInit(_hero: Node, _preKey: string, _row: EnemyConfigRow, _spawn: EnemySpawn, _isBoss = false): void {}
  /** 0 ordinary, 1 elite, 2 boss. */
  onInit_Trial(_hero: Node, _preKey: string, _row: EnemyConfigRow, _level: number, _type: 0 | 1 | 2): void {}

  onAttacked(_damage: number, _ignoreArmor: number, _isCrit = false, _color = 0xffffff): void {}
  onNuclearAttacked(_damage: number, _color = 0xffffff): void {}
  onDeath(): void {}
  onPlayHitAni(): void {}
  onPlayDieAni(): void {}
  onPreRecovery(): void {}
  onRecovery(): void {}
  /** He leaves by himself: no kill, no drops. */
  onAutoRecovery(): void {}

  onMovementLogic(_dt: number, _direction: Vec2, _distSqr: number): void {}
  onSetMovementState(enabled: boolean): void {
    this.movementTs?.setMovementState(enabled);
  }
  onResetPos(at: Vec2): void {
    this.movementTs?.onResetPos(at);
  }
  onRereshCircleColliderPos(): void {
    this.circleColliderPos.x = this.node.x;
    this.circleColliderPos.y = this.node.y + this.circleColliderPosOffsetY;
  }

  onMeleeLogic(_dt: number): void {}
  onAttackPlayer(_damage: number): void {}
  isInvulnerable(): boolean {
    return this.invulnerableState > 0;
  }

  onEquipSkill(): void {}
  onUpdateSkill(_dt: number, _distSqr: number): void {}
  onChangeUsingSkill(): void {}
  removeSkill(_skill: BaseEnemySkill_Kelm): void {}
  onRecoveryAllSkill(): void {}

  onTryAddBuff(_buff: BuffClass, _args: BuffArgs): void {}
  getIsHasBuff(buff: BuffClass): boolean {
    return this.buffArr.some((known) => known instanceof buff);
  }
  onUpdateBuff(_dt: number): void {}
  onRecoveryAllBuff(): void {}

  // ---- what each way of drawing does in its own way ----

  abstract onInitAniNameArr(): void;
  /** White and opaque again. */
  abstract onResetRenderNode(): void;
  abstract onRenderNodePlayHitAni(): void;
  abstract onRenderNodePlayDieAni(duration: number): void;
  abstract onPauseAni(): void;
  abstract onResumeAni(): void;
  /** Returns the clip's length in seconds. */
  abstract onChangeAni(state: EnemyAniState, loop?: boolean, onEvent?: () => void): number;
  abstract onChangeAniByAniName(name: string, loop: boolean): void;
  abstract setAnimationSpeed(speed: number): void;
  abstract onClearAniState(): void;
  abstract onInitSizeData(): void;
  abstract getAniNameByState(state: EnemyAniState): string;
  abstract getHpBarPosY(): number;
}
