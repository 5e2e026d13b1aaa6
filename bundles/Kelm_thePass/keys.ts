export default {
  APK_UIDia_ThePass: "dia_thePass",
} as const;
