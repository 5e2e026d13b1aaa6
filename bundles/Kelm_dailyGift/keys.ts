export default {
  APK_UIDia_DailyGift: "dia_dailyGift",
} as const;
