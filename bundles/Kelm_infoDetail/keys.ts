export default {
  APK_UIDia_InfoDetail: "dia_infoDetail",
} as const;
