export default {
  APK_Scene_timeLimitedActivity: "TimeLimitedActivityScene",
  APK_ChapterScene_timeLimitedActivity: "TimeLimitedActivity_vrin",
  APK_UIdia_timeLimitedActivity_all: "common/prefab/dia_timeLimitedActivity_All",
  APK_UIdia_timeLimitedActivityReward: "common/prefab/dia_timeLimitedReward",
  APK_UIdia_timeLimitedActivity_shediao: "activities/shediao/dia_shediao",
  APK_Prefab_timeLimitedActivitySign: "common/prefab/Activity_signIn_Item",
  APK_Prefab_timeLimitedActivity_shediaoMiniGame: "activities/shediao/2_miniGame/res/prefab/road_miniGame",
  APK_Prefab_timeLimitedActivity_shediaoChapter: "activities/shediao/3_activityChapter/res/prefab/road_chapter",
} as const;
