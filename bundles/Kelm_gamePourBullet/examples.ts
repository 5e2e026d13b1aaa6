export default {
  /** The first level, or another one that stands in the address. */
  PourBullet: () => [Number(new URLSearchParams(location.search).get("level") ?? 1)],
};
