import { attempt } from "../core/attempt";

/** How long the frame lasts. As a field, the number would be made anew for each member that gets it. */
let seconds = 0;

/** The members of one system, each stepped once a frame; they may come and go meanwhile. */
export class Running<T extends { step(dt: number): void }> {
  /** One that left leaves a gap until the next step. */
  private readonly members: (T | null)[] = [];
  private hasGaps = false;

  add(member: T): void {
    if (!this.members.includes(member)) this.members.push(member);
  }

  remove(member: T): void {
    const place = this.members.indexOf(member);
    if (place < 0) return;
    this.members[place] = null;
    this.hasGaps = true;
  }

  /** Who comes meanwhile is stepped from the next frame on. */
  readonly step = (dt: number): void => {
    seconds = dt;
    if (this.hasGaps) this.tidy();
    const count = this.members.length;
    for (let i = 0; i < count; i++) {
      const member = this.members[i];
      if (member) attempt(this.callStep, member);
    }
  };

  private readonly callStep = (member: T): void => member.step(seconds);

  private tidy(): void {
    let kept = 0;
    for (const member of this.members) if (member) this.members[kept++] = member;
    this.members.length = kept;
    this.hasGaps = false;
  }
}
