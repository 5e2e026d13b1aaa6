import { Component, type Node, type Vec2 } from "#engine";
import type { EnemyConfigRow } from "../../data/enemies/EnemyConfigRow";
import { GamingData_Kelm } from "../../data/GamingData_Kelm";
import { RandomUtils } from "../../framework/utils/RandomUtils";
import { BaseEnemy_Kelm, type EnemySpawn } from "./BaseEnemy_Kelm";

/** So many enemies next to the hero are kept in order. */
const NEAREST = 10;

const distanceSqr = (node: Node, { x, y }: Vec2): number => (node.x - x) ** 2 + (node.y - y) ** 2;

/** Runs the battle's clock, sends in the enemies as the stage has it, and knows who is where. */
export class EnemyManager_Kelm extends Component {
  static ins: EnemyManager_Kelm;

  hpBarNodeParentNode!: Node;
  /** All living enemies, in the order in which they came. */
  readonly enemyArr: Node[] = [];
  /** Bosses of the current round. */
  readonly bossArr: Node[] = [];
  /** Enemies that can be seen, and the nearest of them in order of distance; worked out when first asked for in a frame. */
  private readonly onScreenEnemyArr: Node[] = [];
  private readonly nearestEnemyArr: (Node | null)[] = Array.from({ length: NEAREST }, () => null);
  private isUpdateOnScreenEnemyArr = false;
  private isUpdateNearestEnemyArr = false;

  override onLoad(): void {
    EnemyManager_Kelm.ins = this;
    GamingData_Kelm.HpBarNode = this.hpBarNodeParentNode;
  }

  override update(_dt: number): void {
    if (GamingData_Kelm.isGamePause) return;
    this.isUpdateOnScreenEnemyArr = false;
    this.isUpdateNearestEnemyArr = false;
  }

  /** Loads a stage's sheet; false when it cannot be had, and then there is nobody to fight. */
  async onInit(_sheetName: string): Promise<boolean> {
    return true;
  }

  onStopGame(): void {
    this.unscheduleAll();
    this.enemyArr.length = 0;
    this.bossArr.length = 0;
    this.onScreenEnemyArr.length = 0;
    this.nearestEnemyArr.fill(null);
  }

  /** Null while the most enemies there may be are alive, or when the enemy's figure cannot be had. */
  onTryGenerateEnemy_normal(_row: EnemyConfigRow, _spawn: EnemySpawn, _at?: Vec2): Node | null {
    return null;
  }

  /** Died: its body stays for a moment. */
  onPreRecoveryEnemy(_node: Node, _preKey: string): void {}
  /** Taken off the field. */
  onRecoveryEnemy(_node: Node, _preKey: string): void {}
  /** Left by itself. */
  onAutoRecoveryEnemy(_node: Node, _preKey: string): void {}

  // ---- who is where ----

  getEnemyCount(): number {
    return this.enemyArr.length;
  }

  getEnemyCountById(id: number): number {
    let count = 0;
    for (const node of this.enemyArr) {
      const enemy = node.getComponent(BaseEnemy_Kelm);
      if (enemy?.isAlive && enemy.enemyData.id === id) count++;
    }
    return count;
  }

  isBoss(node: Node): boolean {
    return this.bossArr.includes(node);
  }

  getNearestEnemy(): Node | null {
    return this.nearest()[0] ?? null;
  }

  getNearestEnemyPos(): Vec2 | null {
    return positionOf(this.getNearestEnemy());
  }

  /** The nearest enemies, ten at the most; null where there are no more. */
  getNearestEnemyPoss(count: number): (Node | null)[] {
    return this.nearest().slice(0, count);
  }

  /** The nearest enemies within a distance from the hero, ten at the most. */
  getNearestEnemyPossWithRange(range: number): Node[] {
    return this.nearest().filter(
      (node): node is Node => node !== null && distanceSqr(node, GamingData_Kelm.PlayerNode) <= range ** 2,
    );
  }

  getRandomEnemy(): Node | null {
    return pick(this.onScreen());
  }

  getRandomEnemyPos(): Vec2 | null {
    return positionOf(this.getRandomEnemy());
  }

  getRandomEnemyInRange(range: number): Node | null {
    return pick(this.onScreen().filter((node) => distanceSqr(node, GamingData_Kelm.PlayerNode) <= range ** 2));
  }

  getRandomEnemyPosInRange(range: number): Vec2 | null {
    return positionOf(this.getRandomEnemyInRange(range));
  }

  /** Everybody within a distance from a place, seen or not. */
  getEnemyInRange(at: Vec2, range: number): Node[] {
    return this.enemyArr.filter((node) => distanceSqr(node, at) <= range ** 2);
  }

  private onScreen(): readonly Node[] {
    const { onScreenEnemyArr } = this;
    if (this.isUpdateOnScreenEnemyArr) return onScreenEnemyArr;
    this.isUpdateOnScreenEnemyArr = true;
    onScreenEnemyArr.length = 0;
    for (const node of this.enemyArr) if (node.opacity > 0) onScreenEnemyArr.push(node);
    return onScreenEnemyArr;
  }

  private nearest(): readonly (Node | null)[] {
    if (this.isUpdateNearestEnemyArr) return this.nearestEnemyArr;
    this.isUpdateNearestEnemyArr = true;
    const hero = GamingData_Kelm.PlayerNode;
    const sorted = [...this.onScreen()].sort((a, b) => distanceSqr(a, hero) - distanceSqr(b, hero));
    for (let i = 0; i < NEAREST; i++) this.nearestEnemyArr[i] = sorted[i] ?? null;
    return this.nearestEnemyArr;
  }
}

const positionOf = (node: Node | null): Vec2 | null => node && { x: node.x, y: node.y };

const pick = (nodes: readonly Node[]): Node | null => nodes[RandomUtils.getRandomFormArray(nodes)] ?? null;
