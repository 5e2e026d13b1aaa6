/** Techniques. */
export default {
  APK_UIView_Gongfa: "GongFaView",
  APK_UIDia_GongfaDetail: "dia_GongFaDetail",
} as const;
