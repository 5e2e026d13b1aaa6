/** They count for the hunt. */
export const isBigPig = (id: number): boolean => id >= 40020;
