/** Trial tower and its backpack. */
export default {
  APK_Scene_Trial: "Kelm_trial",

  APK_UIDia_BP_Dia_GetCoinOrGrid: "dia_getCoinOrGrid",
  APK_UIDia_BackpackGuide: "load/bp/backpackGuide",

  APK_UIEF_BP_EF_Compose: "load/bp/ef_compose",
  APK_UIEF_BP_EF_InfoUp: "load/bp/ef_bp_infoUp",
  APK_EF_ShopCoin: "load/bp/bp_shopCoin",
  APK_Obj_BP_PB_201: "load/bp/pb/pb_201",
  APK_Obj_BP_PB_202: "load/bp/pb/pb_202",
  APK_Obj_BP_PB_202_2: "load/bp/pb/pb_202_2",
  APK_Obj_BP_PB_203: "load/bp/pb/pb_203",
  APK_Obj_BP_PB_203_Laser: "load/bp/pb/pb_203_laser",
  APK_Obj_BP_PB_203_Laser_S: "load/bp/pb/pb_203_laser_s",
  APK_Obj_BP_PB_204: "load/bp/pb/pb_204",
  APK_Obj_BP_PB_204_1: "load/bp/pb/pb_204_1",
  APK_Obj_BP_PB_204_2: "load/bp/pb/pb_204_2",
  APK_Obj_BP_PB_204_3: "load/bp/pb/pb_204_3",
  APK_Obj_BP_PB_205: "load/bp/pb/pb_205",
  APK_Obj_BP_PB_206: "load/bp/pb/pb_206",
  APK_Obj_BP_PB_207: "load/bp/pb/pb_207",

  APK_SF_BP_GlobalSkillIconPath: "load/sf/bpIcon/globalSkill/",
  APK_SF_BP_BackpackItemIconPath: "load/sf/bpItem/",
  APK_SF_BP_BackpackItemIconPath_gongfa: "load/sf/bpIcon/",
} as const;
