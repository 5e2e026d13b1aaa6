export default {
  APK_UIDia_VideoBox: "dia_videoBox",
} as const;
