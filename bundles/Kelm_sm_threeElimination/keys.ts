/** Match-3. */
export default {
  APK_Scene_SubMode_ThreeElimination: "sub_mode_threeElimination",
  APK_Dia_SubMode_ThreeElimination_LevelList: "dia_subMode_threeElimination_levelList",
} as const;
