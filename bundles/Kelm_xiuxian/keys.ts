/** Cultivation. */
export default {
  APK_UIDia_XiuXian: "dia_XiuXian",
  APK_EF_XiuXianSmorke: "prefab/ef_smoke_normal",
} as const;
