import { Component, type Vec2 } from "#engine";
import type { DropItemType } from "../../../data/Enums_Kelm";
import type { EnemyDrop } from "../../../data/enemies/EnemyConfigRow";

/** Rolls what enemies and pots leave, and brings it to the hero. */
export class DropItemMag_Kelm extends Component {
  static ins: DropItemMag_Kelm;

  override onLoad(): void {
    DropItemMag_Kelm.ins = this;
  }

  onEnemyDropLogic(_at: Vec2, _drops: readonly EnemyDrop[], _isElite: boolean, _isBoss: boolean): void {}
  onDropItem(_at: Vec2, _type: DropItemType): void {}
  onMagnet(): void {}
  onStopGame(): void {}
}
