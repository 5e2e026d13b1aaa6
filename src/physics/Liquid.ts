import { b2PolygonShape, type b2World } from "@box2d/core";
import { b2ParticleFlag, b2ParticleGroupDef, type b2ParticleSystem, b2ParticleSystemDef } from "@box2d/particles";
import type { Vec2 } from "#engine";

export interface LiquidRow {
  /** Middle of the box that it fills at first. */
  x: number;
  y: number;
  width: number;
  height: number;
  /** Of a drop. */
  radius: number;
}

/** Drops that flow together and push what can be pushed. */
export class Liquid {
  private readonly system: b2ParticleSystem;

  constructor(
    private readonly world: b2World,
    private readonly perMetre: number,
    { x, y, width, height, radius }: LiquidRow,
  ) {
    const system = new b2ParticleSystemDef();
    system.radius = radius / perMetre;
    system.elasticStrength = 0;
    system.ejectionStrength = 0.4;
    this.system = world.CreateParticleSystem(system);
    const group = new b2ParticleGroupDef();
    group.flags = b2ParticleFlag.b2_waterParticle;
    group.shape = new b2PolygonShape().SetAsBox(width / 2 / perMetre, height / 2 / perMetre);
    group.position.Set(x / perMetre, y / perMetre);
    this.system.CreateParticleGroup(group);
  }

  get count(): number {
    return this.system.GetParticleCount();
  }

  /** Where a drop is, in pixels. */
  at(index: number, out: Vec2 = { x: 0, y: 0 }): Vec2 {
    const drop = this.system.GetPositionBuffer()[index];
    out.x = (drop?.x ?? 0) * this.perMetre;
    out.y = (drop?.y ?? 0) * this.perMetre;
    return out;
  }

  /** Draws a drop along an axis until it is as fast as that, in pixels a second, and changes its speed by so much at most. */
  lead(index: number, axis: "x" | "y", speed: number, most: number): void {
    const own = this.system.GetVelocityBuffer()[index];
    if (!own) return;
    const missing = speed / this.perMetre - own[axis];
    const step = most / this.perMetre;
    own[axis] += Math.max(-step, Math.min(step, missing));
  }

  remove(): void {
    this.world.DestroyParticleSystem(this.system);
  }
}
