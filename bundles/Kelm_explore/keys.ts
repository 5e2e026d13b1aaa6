export default {
  APK_UIDia_Explore: "dia_explore",
} as const;
