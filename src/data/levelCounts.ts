/** Levels that each small game of the fair has. */
export const levelCounts = { pourBullet: 20, stoneChamber: 10, bladeRunner: 1, dragonSlayer: 2 };
