/** The game was built or started with `--mode debug`: debug mode is on from the first moment and adds its own rows. */
export const debugAtStart = import.meta.env.MODE === "debug";
