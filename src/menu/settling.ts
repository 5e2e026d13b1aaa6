import type { Easing } from "#engine";

/** What a finger has moved comes to rest with a slight swing beyond its place. */
export const settling: Easing = (k) => 1 + 1.9 * (k - 1) ** 3 + 0.9 * (k - 1) ** 2;
