export default {
  APK_UIDia_KnifeDurability: "dia_knifeDurability",
} as const;
