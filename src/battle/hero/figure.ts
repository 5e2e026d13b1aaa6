/** From the hero's feet to the middle of his figure. */
export const MIDDLE = 110;
