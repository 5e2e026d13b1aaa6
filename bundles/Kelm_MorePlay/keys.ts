/** More games, and the wall defence. */
export default {
  APK_Scene_Game_TF2_ForMorePlay: "Kelm_game_TF2_forMorePlay",

  APK_UIDia_MorePlay: "dia_MorePlay",
  APK_UIDia_MorePlay_LevelList: "dia_MorePlay_LevelList",

  APK_Prefab_Bullet_MorePlay: "load/prefab/pb_201_MorePlay",
  APK_Prefab_Door_MorePlay: "load/prefab/enemy_door_MorePlay",

  APK_SF_MorePlay1_didangjiangshi: "res/texture/tu-1",
  APK_SF_MorePlay2_daozidan: "res/texture/tu-2",
  APK_SF_MorePlay3_mishixiaochu: "res/texture/tu-3",
  APK_SF_MorePlay4_pivraGask: "res/texture/tu-4",
  Apk_SF_MorePlay5_tulong: "res/texture/tu-5",
} as const;
