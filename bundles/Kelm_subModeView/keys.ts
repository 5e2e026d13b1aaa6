export default {
  APK_UIView_SubModeView: "SubModeView",
} as const;
