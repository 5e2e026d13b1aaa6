/** The highest and the lowest place in the order of drawing. Bullets take theirs from here. */
export const TOP = 2 ** 15 - 1;
export const BOTTOM = -(2 ** 15);
