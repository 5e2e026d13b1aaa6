/** Blade runner. */
export default {
  APK_Scene_RotateSwordGask: "scene/zyGask",
} as const;
