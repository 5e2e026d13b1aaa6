export default {
  APK_UIDia_Setting: "dia_setting",
} as const;
