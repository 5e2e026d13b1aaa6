export default {
  APK_UIDia_Skin: "dia_skin",
} as const;
