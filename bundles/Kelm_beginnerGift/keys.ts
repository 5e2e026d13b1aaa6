export default {
  APK_UIDia_BeginnerGift: "dia_beginnerGift",
} as const;
