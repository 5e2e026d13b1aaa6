/** Main menu. */
export default {
  APK_Scene_Main: "Kelm_main",

  APK_UIDia_Guide: "dia_guide",
  APK_UIDia_SelectChapter: "dia_selectChapter",
  APK_UIDia_BeginnerQuest: "dia_beginnerQuest",
  APK_UIDia_ItemDetailInfo: "dia_itemDetailInfo",
  APK_UIDia_LimitedDebris: "dia_limitedDebris",
  APK_UIDia_RedeemCode: "dia_redeemCode",

  APK_Btn_TimeLimitedGiftBtn: "load/pb/btn_limited_debris",
  APK_UIBtn_BoxProb: "load/pb/btn_boxProb",
  APK_Btn_BeginnerGift: "load/prefab/btn_beginnerGift",

  APK_SF_ChapterIcon: "load/sf/chapter/icon/icon_map",
  APK_SF_ChapterTitle: "load/sf/chapter/title/zi-",
} as const;
