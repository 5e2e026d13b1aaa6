/** Techniques that a scroll on the ground may show. */
export const ON_SCROLL = [204, 209, 208, 215, 216, 217];
