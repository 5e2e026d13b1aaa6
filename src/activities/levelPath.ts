/** Where the prefab of a small game's level lies in the bundle of the activities. */
export const levelPath = (activity: string, page: number, level: number): string =>
  `activities/${activity}/${page}_miniGame/lv/${level}`;
