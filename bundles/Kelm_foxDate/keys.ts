export default {
  APK_UIDia_FoxDate: "dia_foxDate",
  APK_UIDia_FoxDate_newDaily: "dia_foxDate_newDaily",
} as const;
