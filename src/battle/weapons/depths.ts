/** The highest and the lowest place in the order of drawing. Bullets take theirs from here. */
export const TOP = 2 ** 15 - 1;
export const BOTTOM = -(2 ** 15);
/** The hero is seen before his own blades, leaves and dragons, whatever they cover of others. */
export const HERO = TOP - 50;
/** A boss is seen before whatever strikes him. */
export const BOSS = HERO - 10;
/** So is everybody else who does more than run at the hero. */
export const LEADER = HERO - 30;
/** The light in which they fall. */
export const TRIUMPH = HERO - 20;
/** Below whoever stands in it, and above all that the hero has in the air. */
export const PERIL = HERO - 45;
/** For what is larger than he is. */
export const BEHIND_HERO = HERO - 50;
/** For what covers the crowd, but neither hero nor boss nor any blade. */
export const BEFORE_CROWD = TOP - 1000;
