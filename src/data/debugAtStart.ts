/** The game was built or started with `VITE_DEBUG=1`: debug mode is on from the first moment and adds its own rows. */
export const debugAtStart = import.meta.env.VITE_DEBUG === "1";
