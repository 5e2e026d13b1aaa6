export default {
  APK_UIDia_Quests: "dia_quests",
} as const;
