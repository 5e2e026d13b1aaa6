import { frame, type Node, type Vec2 } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { Config_Kelm as Config } from "../../../data/Config_Kelm";
import { TrialGeneratorArgType_BP as Column } from "../../../data/Enums_Kelm";
import type { EnemyConfigRow } from "../../../data/enemies/EnemyConfigRow";
import { nameOfBoss } from "../../../data/enemies/leaderNames";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../../framework/messages/DelegateManager_Kelm";
import { NodePoolManager } from "../../../framework/pools/NodePoolManager";
import { RandomUtils } from "../../../framework/utils/RandomUtils";
import { EffectMag_Kelm } from "../../effects/EffectMag_Kelm";
import { laterInBattle } from "../../laterInBattle";
import { whenPooled } from "../../whenPooled";
import { BaseEnemy_Kelm, type EnemySpawn } from "../BaseEnemy_Kelm";
import { EnemyWatch } from "./EnemyWatch";
import { freePlace, swarmPlaces } from "./places";
import type { SpawnRow } from "./SpawnRow";

/** Seconds from the warning to the boss, and his distance from the middle of the fence. */
const BOSS_WARNING = 3;
const BOSS_DISTANCE = 800;

/** How often somebody who is lost on a bad line is asked for before the battle goes on without him, and seconds in between. */
const TRIES = 10;
const PAUSE = 2;

/** Kind of the trial's rows that bring the great foe of a layer. */
const GREAT = 3;

/** Brings enemies into the arena: one by one, in swarms, or behind a warning. */
export abstract class EnemyArrivals extends EnemyWatch {
  /** Enemies that the rows in force have brought, by their ids. */
  protected readonly generateEnemyCountMap = new Map<number, number>();
  /** Enemies on the field by their ids, and the frame in which they were counted. */
  private readonly living = new Map<number, number>();
  private countedIn = -1;
  /** Those who are announced or on their way, and will come in any case. */
  protected expected = 0;
  /** The corner from which the next swarm comes. */
  protected groupInitPosState = 0;

  protected abstract endBossRoundIfOver(): void;
  protected abstract endWaveIfOver(last: Readonly<Vec2>): void;

  /** For those without whom there is no fight: goes on when the pool is there, or cannot be had. */
  private whenCome(key: string, goOn: () => void): void {
    this.expected++;
    const ask = (tries: number): void => {
      whenPooled(key, () => {
        if (tries > 1 && !NodePoolManager.getInstance().isHasNodePool(key)) {
          laterInBattle(PAUSE, () => ask(tries - 1));
          return;
        }
        this.expected = Math.max(0, this.expected - 1);
        goOn();
      });
    };
    ask(TRIES);
  }

  /** Null if the limit of enemies is reached or his prefab is missing; a promise while the prefab loads. */
  onTryGenerateEnemy_normal(
    row: EnemyConfigRow,
    spawn: EnemySpawn,
    at?: Readonly<Vec2>,
  ): Node | null | Promise<Node | null> {
    if (this.isFull) return null;
    const key = this.getEnemyPrefabPathById(row.prefabId);
    return whenPooled(key, () => (this.isFull ? null : this.place(row, spawn, key, at ?? freePlace(this.enemyArr))));
  }

  /** Keeps a number of one kind alive. */
  onTryGenerateEnemy_standOverLogic(row: EnemyConfigRow, spawn: SpawnRow): void {
    if (!this.isShortOf(spawn)) return;
    const key = this.getEnemyPrefabPathById(row.prefabId);
    whenPooled(key, () => {
      if (!this.isShortOf(spawn) || !this.place(row, spawn, key, freePlace(this.enemyArr))) return;
      this.generateEnemyCountMap.set(spawn.targetId, this.broughtBy(spawn) + 1);
    });
  }

  private isShortOf(spawn: SpawnRow): boolean {
    if (this.isFull) return false;
    if (spawn.onTimeMaxCount !== -1 && this.broughtBy(spawn) >= spawn.onTimeMaxCount) return false;
    return this.countInFrame(spawn.targetId) < spawn.maxCount;
  }

  /** Several rows ask many times in a frame, so all are counted once; whoever falls in it is missed in the next. */
  private countInFrame(id: number): number {
    const { living } = this;
    if (this.countedIn !== frame.count) {
      this.countedIn = frame.count;
      living.clear();
      for (const node of this.enemyArr) this.countIn(node.getComponent(BaseEnemy_Kelm)?.enemyData.id ?? -1);
    }
    return living.get(id) ?? 0;
  }

  private countIn(id: number): void {
    this.living.set(id, (this.living.get(id) ?? 0) + 1);
  }

  private broughtBy({ targetId }: SpawnRow): number {
    return this.generateEnemyCountMap.get(targetId) ?? 0;
  }

  getEnemyCountById(id: number): number {
    let count = 0;
    for (const node of this.enemyArr) {
      const enemy = node.getComponent(BaseEnemy_Kelm);
      if (enemy?.isAlive && enemy.enemyData.id === id) count++;
    }
    return count;
  }

  /** A swarm of 26, who come in any case. */
  onTryGenerateEnemy_group(row: EnemyConfigRow, spawn: EnemySpawn): void {
    const key = this.getEnemyPrefabPathById(row.prefabId);
    whenPooled(key, () => {
      const places = swarmPlaces(this.groupInitPosState);
      this.groupInitPosState += RandomUtils.getRandomInt(1, 2);
      for (const at of places) this.place(row, spawn, key, at);
    });
  }

  /** The round's boss, behind a warning. Without him it would never end. */
  onTryGenerateEnemy_boss(row: EnemyConfigRow | undefined, spawn: EnemySpawn): void {
    if (!row) {
      this.missBoss(spawn);
      return;
    }
    const key = this.getEnemyPrefabPathById(row.prefabId);
    this.whenCome(key, () => {
      const boss = NodePoolManager.getInstance().getNodeNotNull(key);
      if (boss) this.announceBoss(boss, row, spawn, key);
      else this.missBoss(spawn);
    });
  }

  private missBoss(spawn: EnemySpawn): void {
    console.error("首领无法出场", spawn);
    this.endBossRoundIfOver();
  }

  private announceBoss(boss: Node, row: EnemyConfigRow, spawn: EnemySpawn, key: string): void {
    const angle = RandomUtils.getRandomRadians();
    const center = Data.limitRectCenterPoint ?? Data.PlayerNode;
    const at = { x: center.x + BOSS_DISTANCE * Math.cos(angle), y: center.y + BOSS_DISTANCE * Math.sin(angle) };
    this.bossArr.push(boss);
    boss.active = false;
    boss.setPosition(at.x, at.y);
    Data.GameObjNode.addChild(boss);
    EffectMag_Kelm.ins.onShowBossInitPos(at, BOSS_WARNING, () => {
      if (!this.bossArr.includes(boss)) return;
      boss.active = true;
      this.enemyArr.push(boss);
      boss.getComponent(BaseEnemy_Kelm)?.onInit(Data.PlayerNode, key, row, spawn, true);
      Messages.onBossComes.executeDelegates(boss);
    });
  }

  /** `TrialGeneratorArgType_BP` names the columns. */
  onTryGenerateEnemy_Trial(row: EnemyConfigRow, columns: readonly number[]): void {
    if (this.isFull) return;
    const key = this.getEnemyPrefabPathById(row.prefabId);
    this.whenCome(key, () => {
      const node = this.isFull ? null : this.putOnField(key, freePlace(this.enemyArr));
      const type = (columns[Column.type] ?? 0) as 0 | 1 | 2;
      node?.getComponent(BaseEnemy_Kelm)?.onInit_Trial(Data.PlayerNode, key, row, columns[Column.enemyLv] ?? 0, type);
      if (!node) {
        this.endWaveIfOver(Data.PlayerNode);
        return;
      }
      this.enemyArr.push(node);
      if (columns[Column.type] === GREAT) Messages.onHerald.executeDelegates(nameOfBoss(row), true);
    });
  }

  private place(row: EnemyConfigRow, spawn: EnemySpawn, key: string, at: Readonly<Vec2>): Node | null {
    const node = this.putOnField(key, at);
    if (!node) return null;
    node.getComponent(BaseEnemy_Kelm)?.onInit(Data.PlayerNode, key, row, spawn);
    this.enemyArr.push(node);
    this.countIn(row.id);
    return node;
  }

  private putOnField(key: string, { x, y }: Readonly<Vec2>): Node | null {
    const node = NodePoolManager.getInstance().getNodeNotNull(key);
    if (!node) return null;
    node.setPosition(x, y);
    Data.GameObjNode.addChild(node);
    node.active = true;
    return node;
  }

  protected getEnemyPrefabPathById(prefabId: number): string {
    const prefabs = Asset.APKMap_EnemyPrefabData;
    if (!prefabs.has(prefabId)) console.log("没有这个预制id ==> ", prefabId);
    return (prefabs.get(prefabId) ?? prefabs.get(0))?.path ?? "";
  }

  private get isFull(): boolean {
    return this.currEnemyCount >= Config.MaxEnemyCount;
  }

  /** Announced bosses have their place already. */
  private get currEnemyCount(): number {
    let count = this.enemyArr.length;
    for (const boss of this.bossArr) if (!boss.active) count++;
    return count;
  }
}
