import type { BaseEnemy_Kelm } from "../BaseEnemy_Kelm";
import { NormalEnemy_Kelm } from "../kinds/NormalEnemy_Kelm";

/** The clips of some enemies say themselves when a blow lands; null to listen no more. */
export function hearClip(enemy: BaseEnemy_Kelm, strike: (() => void) | null): void {
  if (enemy instanceof NormalEnemy_Kelm) enemy.sprite.calls.onFire = strike ?? undefined;
}
