import { BaseEnemyMovement_Kelm } from "../BaseEnemyMovement_Kelm";

/** Straight at the hero, through everybody who stands in the way. */
export class EnemyMovement_Normal_Kelm extends BaseEnemyMovement_Kelm {}
