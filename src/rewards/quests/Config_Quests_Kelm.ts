/** The chests that open with the player's activity: points, item, count. The last of each list is the end of its bar. */
export const Config_Quests_Kelm = {
  DailyActiveRewards: [
    [20, 10001, 20],
    [40, 10005, 30],
    [60, 10001, 50],
    [80, 10005, 70],
    [100, 15000, 10],
  ],
  WeeklyActiveRewards: [
    [120, 10001, 100],
    [240, 10005, 150],
    [360, 10001, 150],
    [480, 10005, 350],
    [600, 15000, 50],
  ],
} as const;
