/** The chest's wheel in a battle. */
export default {
  APK_UIDia_OpenGamingBox: "dia_openGamingBox3",
} as const;
