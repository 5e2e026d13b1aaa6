/** What all battle scenes share: enemies, their bullets, maps, bars. */
export default {
  APK_UIDia_Revive: "dia_revive",

  APK_Obj_Knife_001: "load/prefab/playerBullet/knife_001",
  APK_EF_Buff_Burn: "load/prefab/ef/enemyBuff/ef_burn",
  APK_EF_Buff_DamagePointUp: "load/prefab/ef/enemyBuff/ef_damagePointUp",
  APK_EF_Buff_MoveSpeedUp: "load/prefab/ef/enemyBuff/ef_moveSpeedUp",
  APK_EF_Buff_Slow: "load/prefab/ef/enemyBuff/ef_slow",
  APK_EF_Buff_Stun: "load/prefab/ef/enemyBuff/ef_stun",
  APK_EF_Buff_Freeze: "load/prefab/ef/enemyBuff/ef_freeze",
  APK_EF_BossInitPos: "load/prefab/ef/ef_bossInitPos",
  APK_EF_EnemyDia: "load/prefab/ef/ef_enemyDia",
  APK_EF_RunRoute: "load/prefab/ef/ef_runRoute",
  APK_EF_TeleportBlue: "load/prefab/ef/ef_teleport_blue",
  APK_EF_WeaponFuChen: "load/prefab/ef/ef_weaponFuChen",
  APK_Obj_BossHpBar: "load/prefab/bossHpBar",
  APK_Obj_FloatText: "load/prefab/floatText",
  APK_Obj_Hpbar: "load/prefab/hpBar",
  APK_Obj_Shieldbar: "load/prefab/shieldBar",
  APK_Obj_Enemy: "load/prefab/enemy/",
  APK_Obj_EnemyBullet: "load/prefab/enemyBullet/",
  APK_Obj_Map: "load/prefab/maps/",
} as const;
