export default {
  APK_Scene_GoldPig: "Kelm_goldPig",
  APK_UIDia_GoldPigStart: "dia_goldPigStart",
} as const;
