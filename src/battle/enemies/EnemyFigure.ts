import { Component, type Node, stopTweens, type Tween, tween } from "#engine";
import type { EnemyAniState } from "../../data/Enums_Kelm";

/** Seconds for one half of the squash when hit. */
const SQUASH = 0.05;
/** How far a blow throws the body back; the enemy keeps his place. */
const FLINCH = 20;
/** Seconds in which a dying enemy tips over, and the angle at which he lies. */
const TIP = 0.3;
const LYING = 84;
const CORPSE = 0.8;

/** What is seen of an enemy: body, shadow, and how he takes a blow. Each way of drawing fills in its own. */
export abstract class EnemyFigure extends Component {
  /** Turned by its horizontal scale to where the enemy goes. */
  scaleXNode!: Node;
  actNode!: Node;
  /** Shadow. */
  yy!: Node;
  /** What is left of him for a moment. */
  blot: Node | null = null;
  /** Clips that the figure has. */
  aniNameArr: string[] = [];
  size_width = 0;
  size_height = 0;
  /** A horde takes hundreds of blows a second, so each body keeps its own. */
  private squash: Tween<Node> | null = null;

  /** Seconds for which he is still seen when he is dead. */
  get corpseTime(): number {
    return CORPSE;
  }

  override onDisable(): void {
    stopTweens(this.actNode);
    stopTweens(this.node);
  }

  onPlayHitAni(): void {
    // the burning go on burning where nobody sees it
    if (this.node.opacity === 0) return;
    const { actNode } = this;
    stopTweens(actNode);
    actNode.scale = 1;
    this.squash ??= tween(actNode)
      .to(SQUASH, { x: -FLINCH, scaleX: 1.2, scaleY: 0.8 })
      .to(SQUASH, { x: 0, scaleX: 1, scaleY: 1 });
    this.squash.start();
    this.onRenderNodePlayHitAni();
  }

  /** On his feet again after an earlier life. */
  protected standUp(): void {
    const { actNode, yy, blot } = this;
    actNode.x = 0;
    actNode.scale = 1;
    actNode.angle = 0;
    stopTweens(yy);
    yy.opacity = 255;
    if (!blot) return;
    stopTweens(blot);
    blot.opacity = 0;
  }

  /** Tips over and leaves a blot of ink. */
  protected fallOver(): void {
    tween(this.actNode).to(TIP, { angle: LYING }, "quadIn").start();
    this.leaveBlot(TIP / 2);
  }

  protected leaveBlot(delay: number): void {
    const { blot, yy } = this;
    if (!blot) return;
    blot.scale = yy.scale / 2;
    tween(blot)
      .delay(delay)
      .to(TIP / 2, { opacity: 255, scale: yy.scale }, "quadOut")
      .delay(TIP / 2)
      .to(TIP, { opacity: 0 })
      .start();
  }

  abstract onInitAniNameArr(): void;
  /** White and opaque again. */
  abstract onResetRenderNode(): void;
  abstract onRenderNodePlayHitAni(): void;
  abstract onRenderNodePlayDieAni(duration: number): void;
  abstract onPauseAni(): void;
  abstract onResumeAni(): void;
  /** Returns the clip's length in seconds. */
  abstract onChangeAni(state: EnemyAniState, loop?: boolean, onEvent?: (trackTime: number) => void): number;
  abstract onChangeAniByAniName(name: string, loop: boolean): void;
  abstract setAnimationSpeed(speed: number): void;
  abstract onClearAniState(): void;
  abstract onInitSizeData(): void;
  abstract getAniNameByState(state: EnemyAniState): string;
  abstract getHpBarPosY(): number;
  /** Those who come together need not march in step, nor a swarm in rows. */
  protected breakStep(_isSwarm: boolean): void {}
}
