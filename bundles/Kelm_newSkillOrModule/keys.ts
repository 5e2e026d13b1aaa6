export default {
  APK_UIDia_NewSkill: "dia_newSkill",
  APK_UIDia_UnlockNewModule: "dia_unlockNewModule",
  APK_UIDia_UnlockNewSkill: "dia_unlockNewSkill",
  APK_SF_UnlockNewSkill: "load/sf/unlockNewSkill/title/",
  APK_SF_UnlockNewModule: "load/sf/unlockNewModule/",
} as const;
