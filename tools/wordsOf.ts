/** Whoever has asked for something that there isn't reads just that; only a fault of the tools shows where it lies. */
export const wordsOf = (error: Error): unknown => (error.constructor === Error ? error.message : error);
