/** Dragon slayer. */
export default {
  APK_Scene_TuLong: "scene/tulong",
} as const;
