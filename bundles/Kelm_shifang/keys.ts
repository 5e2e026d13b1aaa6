/** Market. */
export default {
  APK_UIView_ShiFang: "ShiFangView",
} as const;
