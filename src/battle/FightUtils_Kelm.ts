/** The one rule by which armour parries, for the hero and for his enemies. */
export const FightUtils_Kelm = {
  /** A blow as strong as the armour loses half its force. */
  calculateDamage(damage: number, armor: number): number {
    return damage <= 0 ? 0 : damage ** 2 / (damage + armor);
  },
};
