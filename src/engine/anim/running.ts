import { attempt } from "../core/attempt";

/** The members of one system, each stepped once a frame; they may come and go meanwhile. */
export class Running<T extends { step(dt: number): void }> {
  private readonly members = new Set<T>();
  private dt = 0;

  add(member: T): void {
    this.members.add(member);
  }

  remove(member: T): void {
    this.members.delete(member);
  }

  readonly step = (dt: number): void => {
    this.dt = dt;
    this.members.forEach(this.stepOne);
  };

  private readonly callStep = (member: T): void => member.step(this.dt);
  private readonly stepOne = (member: T): void => attempt(this.callStep, member);
}
