export default {
  APK_Scene_PourBullet: "PourBullet",
  APK_Dia_PourBullet_LevelList: "dia_PourBullet_levelList",
} as const;
