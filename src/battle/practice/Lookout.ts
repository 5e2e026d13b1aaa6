import { Collider, type Node, type Vec2 } from "#engine";
import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { BaseDropItem_Kelm } from "../arena/drops/BaseDropItem_Kelm";
import { WeaponEdge } from "../bosses/WeaponEdge";
import { BaseEnemy_Kelm } from "../enemies/BaseEnemy_Kelm";
import { GroundMark } from "../enemies/bullets/GroundMark";
import { EnemyWatch } from "../enemies/spawning/EnemyWatch";

/** Somebody or something that hurts the hero by its touch, where it is and where it goes. */
interface Threat extends Vec2 {
  radius: number;
  speedX: number;
  speedY: number;
}

/** So much room around the hero still feels too narrow. */
const COMFORT = 90;
/** Nothing is that fast: what seems to be has come out of a pool. */
const FASTEST = 2000;
/** To stand on a mark is as bad as to touch so many enemies. */
export const MARKED = 1.5;

/** There are many of them on the ground, and none has a mark; but for bosses. */
const markless = [Config.STR_NodeGroup_Enemy, Config.STR_NodeGroup_PlayerBullet];
const mayHaveMarks = (node: Node): boolean =>
  markless.includes(node.group) ? EnemyWatch.ins.isBoss(node) : !node.getComponent(BaseDropItem_Kelm);

/** Sees what could hurt the hero soon, as a player does who watches how things move. */
export class Lookout {
  /** Sees neither marks nor bullets, only who stands before him. */
  isBlind = false;
  private readonly threats: Threat[] = [];
  private marks: GroundMark[] = [];
  private places = new Map<Node, Vec2>();
  private lastPlaces = this.places;

  /** Takes in what is there now; so many seconds have passed since the last look. */
  look(seconds: number): void {
    this.lastPlaces = this.places;
    this.places = new Map();
    this.threats.length = 0;
    for (const node of EnemyWatch.ins.enemyArr) this.watchEnemy(node, seconds);
    if (this.isBlind) return;
    const { GameObjNode: ground, enemyBulletNode_middle: middle, enemyBulletNode_high: high } = Data;
    for (const layer of [ground, middle, high]) {
      for (const node of layer.children)
        if (node.group === Config.STR_NodeGroup_EnemyBullet) this.watchBullet(node, seconds);
    }
    this.marks = ground.children
      .filter(mayHaveMarks)
      .flatMap((node) => node.getComponentsInChildren(GroundMark))
      .filter(({ node, isHint }) => node.opacity > 0 && !isHint);
  }

  /** How bad it will be to stand at a place in so many seconds; 1 is the touch of one enemy. */
  dangerAt(x: number, y: number, seconds: number): number {
    let danger = 0;
    for (const threat of this.threats) {
      const besideX = threat.x + threat.speedX * seconds - x;
      const besideY = threat.y + threat.speedY * seconds - y;
      const room = Math.sqrt(besideX * besideX + besideY * besideY) - threat.radius - Data.playerCircleColliderRadius;
      if (room < COMFORT) danger += room <= 0 ? 1 : (1 - room / COMFORT) ** 2 / 2;
    }
    const { playerCircleColliderRadius: own, playerCircleColliderPos: body, PlayerNode } = Data;
    const waist = body.y - PlayerNode.y;
    for (const mark of this.marks) danger += this.dangerOn(mark, x, mark.isForBody ? y : y - waist, own);
    return danger;
  }

  protected dangerOn(mark: GroundMark, x: number, y: number, radius: number): number {
    return mark.covers(x, y, radius) ? MARKED : 0;
  }

  private watchEnemy(node: Node, seconds: number): void {
    const enemy = node.getComponent(BaseEnemy_Kelm);
    if (!enemy || node.opacity === 0) return;
    this.watch(node, enemy.circleColliderPos, enemy.circoleColliderRadius, seconds);
    if (!enemy.isBoss || this.isBlind) return;
    for (const edge of node.getComponentsInChildren(WeaponEdge)) this.watchBullet(edge.node, seconds);
  }

  private watchBullet(node: Node, seconds: number): void {
    const collider = node.getComponent(Collider);
    if (!collider?.enabled) return;
    const { left, right, bottom, top } = collider.box;
    const middle = { x: (left + right) / 2, y: (bottom + top) / 2 };
    this.watch(node, middle, Math.min(right - left, top - bottom) / 2, seconds);
  }

  private watch(node: Node, { x, y }: Readonly<Vec2>, radius: number, seconds: number): void {
    const last = this.lastPlaces.get(node) ?? { x, y };
    const speedX = (x - last.x) / seconds;
    const speedY = (y - last.y) / seconds;
    const isSeen = Math.hypot(speedX, speedY) < FASTEST;
    this.places.set(node, { x, y });
    this.threats.push({ x, y, radius, speedX: isSeen ? speedX : 0, speedY: isSeen ? speedY : 0 });
  }
}
