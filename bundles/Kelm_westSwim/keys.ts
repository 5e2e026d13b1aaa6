export default {
  APK_UIDia_WestSwim: "dia_westswim",
} as const;
