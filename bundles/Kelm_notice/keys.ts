export default {
  APK_UIDia_Notice: "dia_notice",
} as const;
