/** Share, favourite, sidebar and shortcut on the hosts. */
export default {
  APK_UIDia_TTFavorite: "tt/dia_ttFavorite",
  APK_UIDia_TTShare: "tt/dia_ttShare",
  APK_UIDia_TTShortCut: "tt/dia_ttShortcut",
  APK_UIDia_TTSidebar: "tt/dia_ttSidebar",
  APK_UIDia_WXShare: "wx/dia_wxShare",
  APK_Btn_TT: "tt/btn_tt",
  APK_UIBtn_WXShare: "wx/btn_share",
} as const;
