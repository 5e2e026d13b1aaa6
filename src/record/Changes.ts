import type { PlayerData_Kelm } from "../data/Entities_Kelm";

/** These pass by themselves; they are stored along with everything else. */
const PASSING: ReadonlySet<string> = new Set(["lastSaveTime", "daysAhead", "energy_lastRecoveryTime", "deeds"]);

/** Sees whether anything in the player's record has changed, wherever it was and whoever did it. Leaves no garbage. */
export class Changes {
  /** All that was in the record at the last look, one after the other. */
  private readonly seen: unknown[] = [];
  private count = 0;
  private isFound = false;

  look(player: PlayerData_Kelm): boolean {
    this.count = 0;
    this.isFound = false;
    for (const field in player) if (!PASSING.has(field)) this.compare(player[field as keyof PlayerData_Kelm]);
    if (this.seen.length > this.count) {
      this.seen.length = this.count;
      this.isFound = true;
    }
    return this.isFound;
  }

  private compare(value: unknown): void {
    if (Array.isArray(value)) {
      this.note(value.length);
      for (let i = 0; i < value.length; i++) this.compare(value[i]);
    } else if (typeof value === "object" && value !== null) {
      for (const key in value) {
        this.note(key);
        this.compare(value[key as keyof typeof value]);
      }
    } else this.note(value);
  }

  private note(value: unknown): void {
    const place = this.count++;
    if (Object.is(this.seen[place], value)) return;
    this.seen[place] = value;
    this.isFound = true;
  }
}
