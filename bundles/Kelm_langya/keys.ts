/** Special weapons. */
export default {
  APK_UIDia_LangYa: "dia_langya",
  APK_Btn_LangYa: "load/btn_langya",
} as const;
