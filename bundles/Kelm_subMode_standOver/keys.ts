export default {
  APK_UIDia_StandOverMain: "dia_standOverMain",
  APK_UIDia_StandOverDiaSelectSkill: "dia_standOverDiaSelectSkill",
} as const;
