import { type BundleName, bundleNames as bn } from "./bundleNames";

/**
 * Every asset that the game asks for by a key, under the bundle that holds it: prefabs, scenes, sheets, pictures.
 * A path that ends in the middle of a name is completed by an id or a number.
 */
export const assetsByBundle = {
  // Sheets, item icons and dialogs that every part of the game uses
  [bn.BN_Common]: {
    APK_UIdia_Reward: "dia_rewards",
    APK_UIDia_YSZC: "dia_yszc",
    APK_UIDia_GetCoin: "dia_getCoin",
    APK_UIDia_Feedback: "dia_feedback",
    APK_UIDia_Message: "dia_message",

    APK_Btn_Feedback: "load/prefab/btn/btn_feedback",
    APK_Btn_AddDesktop: "load/prefab/btn/btn_addDesktop",
    APK_UIMisc_FloatKey: "load/prefab/float_key",
    APK_UISubItem_RewardItem: "load/prefab/rewardItem",

    APK_SF_ItemIcon: "load/sf/item/",
    APK_SF_ItemIconBG: "load/sf/itemBg/k",

    APK_JsonPath_XiuXianConfig: "load/json/XiuXianConfig",
    APK_JsonPath_GongfaConfigBP: "load/json/trialBP/GongfaConfigBP",
    APK_JsonPath_SkillConfigBP: "load/json/trialBP/SkillConfigBP",
    APK_JsonPath_ShopRefreshConfigBP: "load/json/trialBP/ShopRefreshConfigBP",
    APK_JsonPath_TrialGeneratorConfig: "load/json/trialBP/TrialGeneratorConfig",
    APK_JsonPath_JiShiItemRefreshConfig: "load/json/JiShiItemRefreshConfig",
    APK_JsonPath_RewardItemConfig: "load/json/RewardItemConfig",
    APK_JsonPath_SignRewardConfig: "load/json/SignRewardConfig",
    APK_JsonPath_PlayerLvAndEquipmentInfoConfig: "load/json/PlayerLvAndEquipmentInfoConfig",
    APK_JsonPath_ChapterConfig: "load/json/ChapterConfig",
    APK_JsonPath_BeginnerQuest: "load/json/BeginnerQuestConfig",
    APK_JsonPath_BeginnerGiftConfig: "load/json/BeginnerGiftConfig",
    APK_JsonPath_SpecialWeaponUnlockRewardConfig: "load/json/SpecialWeaponUnlockRewardConfig",
    APK_JsonPath_SpecialWeaponUpgradeAttrConfig: "load/json/SpecialWeaponUpgradeAttrConfig",
    APK_JsonPath_SpecialWeaponUpgradeConfig: "load/json/SpecialWeaponUpgradeData",
    APK_JsonPath_ChuanyueXiyuUpgradeConfig: "load/json/ChuanyueXiyuUpgradeConfig",
    APK_JsonPath_ChuanyueXiyuGameAwardConfig: "load/json/ChuanyueXiyuGameAwardConfig",
    APK_JsonPath_WestSwimChapterConfig: "load/json/WestSwimChapterConfig",
    APK_JsonPath_FoxDateRewardConfig: "load/json/FoxDateRewardConfig",
    APK_JsonPath_CurrencyShopConfig: "load/json/CurrencyShopConfig_VRIN",
    APK_JsonPath_AllActivitiesConfig: "load/json/AllActivitiesConfig",
    APK_JsonPath_AllActivitiesSignRewardConfig: "load/json/AllActivitiesSignRewardConfig",
    APK_JsonPath_AllActivitiesStoreConfig: "load/json/AllActivitiesStoreConfig",
    APK_JsonPath_AllActivitiesQuestConfig: "load/json/AllActivitiesQuestConfig",
    APK_JsonPath_AllActivitiesStageUnlockConfig: "load/json/AllActivitiesStageUnlockConfig",
    APK_JsonPath_TrialConfig: "load/json/TrialConfig",
    APK_JsonPath_StandOverConfig: "load/json/StandOverConfig",
    APK_JsonPath_GoldPigConfig: "load/json/GoldPigConfig",
    APK_JsonPath_StandOverTimeConfig: "load/json/StandOverTimeConfig",
    APK_JsonPath_Chapter: "load/json/chapter/",
    APK_JsonPath_DailyQuestsConfig: "load/json/DailyQuestsConfig",
  },
  // What all battle scenes share: enemies, their bullets, maps, bars
  [bn.BN_CommonGame]: {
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
  },
  // Main menu
  [bn.BN_Main]: {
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
  },
  // Chapter battles and the journey to the west: drops, weapons, effects
  [bn.BN_VRIN]: {
    APK_Scene_VRIN: "Kelm_vrin",
    APK_Scene_WestSwim: "Kelm_westSwim",

    APK_Obj_Box: "load/prefab/dropItem/box",
    APK_Obj_DropItem: "load/prefab/dropItem/dropItem_1",
    APK_EF_NuclearBomb: "load/prefab/ef/ef_nuclearBomb",
    APK_EF_NuclearBomb_Z: "load/prefab/ef/ef_nuclearBomb_z",
    APK_EF_PickUpWeapon: "load/prefab/ef/ef_pickUpWeapon",
    APK_EF_RollingLightningPre: "load/prefab/ef/ef_rolling_lightning_pre",
    APK_EF_Skark: "load/prefab/ef/ef_spark",
    APK_EF_SuperFlyingKnifePre: "load/prefab/ef/ef_super_flying_knife_pre",
    APK_EF_SuperFrostboltFire: "load/prefab/ef/ef_super_frostbolt_fire",
    APK_EF_SuperFrostboltHit: "load/prefab/ef/ef_super_frostbolt_hit",
    APK_EF_WaterSpark: "load/prefab/ef/ef_water_spark",
    APK_EF_IceDragonHit: "load/prefab/ef/ef_ice_dragon_hit",
    APK_Obj_FlyingKnife: "load/prefab/flyingBullet/flyingKnife",
    APK_Obj_Fence: "load/prefab/misc/fence",
    APK_Obj_Pot: "load/prefab/misc/pot",
    APK_Obj_VideoItemChichen: "load/prefab/misc/videoItem_chichen",
    APK_Obj_VideoItemWeapon301: "load/prefab/misc/videoItem_weapon_301",
    APK_Obj_VideoItemWeapon304: "load/prefab/misc/videoItem_weapon_304",
    APK_Obj_FlowersUAVSmall: "load/prefab/playerBullet/flowersUAV_small",
    APK_Obj_Frostbolt: "load/prefab/playerBullet/frostbolt",
    APK_Obj_JinLong: "load/prefab/playerBullet/JinLong",
    APK_Obj_Lightning: "load/prefab/playerBullet/lightning",
    APK_Obj_LionRoar: "load/prefab/playerBullet/lionRoar",
    APK_Obj_Long: "load/prefab/playerBullet/Long",
    APK_Obj_NormalFlyingKnife: "load/prefab/playerBullet/normal_flying_knife",
    APK_Obj_Phoenix: "load/prefab/playerBullet/phoenix",
    APK_Obj_RollingLightning: "load/prefab/playerBullet/rolling_lightning",
    APK_Obj_SixPulseHolySword: "load/prefab/playerBullet/six-pulseHolySword",
    APK_Obj_SummonSword001: "load/prefab/playerBullet/summon_sword_001",
    APK_Obj_SwordFormationBg: "load/prefab/playerBullet/swordFormation_bg",
    APK_Obj_SwordFormationBg2: "load/prefab/playerBullet/swordFormation_bg2",
    APK_Obj_SwordFormationSword: "load/prefab/playerBullet/swordFormation_sword",
    APK_Obj_TenThousandSnakes: "load/prefab/playerBullet/tenThousandSnakes",
    APK_Obj_Laser: "load/prefab/playerBullet/laser",
    APK_Obj_Laser_S: "load/prefab/playerBullet/laser_s",
    APK_Obj_FireBall_Ball: "load/prefab/playerBullet/fireball_ball",
    APK_Obj_FireBall_Door: "load/prefab/playerBullet/fireball_door",
    APK_Obj_FireBall_Ground: "load/prefab/playerBullet/fireball_ground",
    APK_Obj_BoneClaw: "load/prefab/playerBullet/boneClaw",
    APK_Obj_BoneClaw_Ground: "load/prefab/playerBullet/boneClaw_ground",
    APK_Obj_BoneClaw_Shell: "load/prefab/playerBullet/boneClaw_shell",
    APK_Obj_IceDragon_Door: "load/prefab/playerBullet/iceDragon_door",
    APK_Obj_IceDragon_Dragon: "load/prefab/playerBullet/iceDragon_dragon",
    APK_Obj_ChainHammer: "load/prefab/playerBullet/chainHammer",
    APK_Obj_FireWolf: "load/prefab/playerBullet/fireWolf",
    APK_Obj_SummonBat: "load/prefab/playerBullet/summonBat",
    APK_Obj_EighteenDragonPalms: "load/prefab/playerBullet/eighteenDragonPalms",
    APK_Obj_GoldToadWaterGun: "load/prefab/playerBullet/goldToadWaterGun",
    APK_Obj_GoldToadWaterGun_MotionTrail: "load/prefab/playerBullet/goldToadWaterGun_motionTrail",
    APK_Obj_CurvedBowShootsMoon: "load/prefab/playerBullet/curvedBowShootsMoon",
    APK_Obj_217_normal: "load/prefab/playerBullet/217_normal",
    APK_Obj_Super_FlyingKnife: "load/prefab/playerBullet/super/super_flying_knife",
    APK_Obj_Super_Frostbolt: "load/prefab/playerBullet/super/super_frostbolt",
    APK_Obj_Super_FrostboltSmall: "load/prefab/playerBullet/super/super_frostbolt_small",
    APK_Obj_Super_Knife: "load/prefab/playerBullet/super/super_knife",
    APK_Obj_Super_KnifeFlying: "load/prefab/playerBullet/super/super_knife_flying",
    APK_Obj_Super_Lightning: "load/prefab/playerBullet/super/super_lightning",
    APK_Obj_Super_LightningSmall: "load/prefab/playerBullet/super/super_lightning_small",
    APK_Obj_Super_LionRoar: "load/prefab/playerBullet/super/super_lionRoar",
    APK_Obj_Super_LionRoarSmall: "load/prefab/playerBullet/super/super_lionRoar_small",
    APK_Obj_Super_Phoenix: "load/prefab/playerBullet/super/super_phoenix",
    APK_Obj_Super_PhoenixGround: "load/prefab/playerBullet/super/super_phoenix_ground",
    APK_Obj_Super_RollingLightning: "load/prefab/playerBullet/super/super_rolling_lightning",
    APK_Obj_Super_SixPulseHolySword: "load/prefab/playerBullet/super/super_six-pulseHolySword",
    APK_Obj_Super_SummonSword: "load/prefab/playerBullet/super/super_summon_sword",
    APK_Obj_Super_Laser: "load/prefab/playerBullet/super/super_laser",
    APK_Obj_Super_FireBall_Ball: "load/prefab/playerBullet/super/super_fireball_ball",
    APK_Obj_Super_FireBall_Ground: "load/prefab/playerBullet/super/super_fireball_ground",
    APK_Obj_Super_IceDragon_Door: "load/prefab/playerBullet/super/super_ice_dragon_door",
    APK_Obj_Super_IceDragon_Dragon: "load/prefab/playerBullet/super/super_ice_dragon_dragon",
    APK_Obj_Super_IceDragon_IceBlock: "load/prefab/playerBullet/super/super_ice_dragon_iceBlock",
    APK_Obj_Super_ChainHammer: "load/prefab/playerBullet/super/super_chainHammer",
    APK_Obj_Super_FireWolf: "load/prefab/playerBullet/super/super_fireWolf",
    APK_Obj_Super_SummonBat: "load/prefab/playerBullet/super/super_summonBat",
    APK_Obj_Super_217_shadow: "load/prefab/playerBullet/super/super_217_shadow",
    APK_Obj_Super_217_electricity: "load/prefab/playerBullet/super/super_217_electricity",
    APK_Obj_Super_217_hitEF: "load/prefab/playerBullet/super/super_217_hitEF",
    APK_Obj_Special_LangYa_Bullet: "load/prefab/playerBullet/special/special_langYa_bullet",
    APK_Obj_Special_LangYa_Ef: "load/prefab/playerBullet/special/special_langYa_ef",
    APK_Obj_Special_LangYa_Ef_Charge: "load/prefab/playerBullet/special/special_langYa_ef_charge",
    APK_Obj_Special_SharkExplosion_Bullet: "load/prefab/playerBullet/special/special_shark_explosion_bullet",
    APK_Obj_Special_SharkExplosion_Fall: "load/prefab/playerBullet/special/special_shark_explosion_fall",
    APK_Obj_Special_SharkExplosion_TakeOff_1: "load/prefab/playerBullet/special/special_shark_explosion_takeoff_1",
    APK_Obj_Special_SharkExplosion_TakeOff_2: "load/prefab/playerBullet/special/special_shark_explosion_takeoff_2",
    APK_Obj_Special_Dual_Bullet: "load/prefab/playerBullet/special/special_dual_bullet",
  },
  // Trial tower and its backpack
  [bn.BN_Trial]: {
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
  },
  [bn.BN_PourBullet]: {
    APK_Scene_PourBullet: "PourBullet",
    APK_Dia_PourBullet_LevelList: "dia_PourBullet_levelList",
  },
  [bn.BN_FunctionPreview]: {
    APK_UIDia_FunctionPreview: "dia_preview",

    APK_SF_Function_beginnerGift: "load/Icon/icon-1kflb",
    APK_SF_Function_standOver: "load/Icon/icon-2yzdd",
    APK_SF_Function_explore: "load/Icon/icon-3lx",
    APK_SF_Function_gongfa_levelup: "load/Icon/icon-4gf",
    APK_SF_Function_shifang: "load/Icon/icon-5sf",
    APK_SF_Function_thePass: "load/Icon/icon-6txz",
    APK_SF_Function_knifeDurability: "load/Icon/icon-7pdd",
    APK_SF_Function_foxDate: "load/Icon/icon-8jwhkz",
    APK_SF_Function_xiuxian: "load/Icon/icon-9dd",
    APK_SF_Function_trial_bp: "load/Icon/icon-10sl",
    APK_SF_Function_westSwim: "load/Icon/icon-11cyxy",
    APK_SF_Function_langya: "load/Icon/icon-12ly",
    APK_SF_Function_goldPig: "load/Icon/icon-13jzdmm",
    APK_SF_Function_shabao: "load/Icon/icon-14sb",
    APK_SF_Function_timeLimitedActivity_shediao: "load/Icon/icon-15xzdy",
  },
  // More games, and the wall defence
  [bn.BN_MorePlay]: {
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
  },
  [bn.BN_TimeLimitedActivity]: {
    APK_Scene_timeLimitedActivity: "TimeLimitedActivityScene",
    APK_ChapterScene_timeLimitedActivity: "TimeLimitedActivity_vrin",
    APK_UIdia_timeLimitedActivity_all: "common/prefab/dia_timeLimitedActivity_All",
    APK_UIdia_timeLimitedActivityReward: "common/prefab/dia_timeLimitedReward",
    APK_UIdia_timeLimitedActivity_shediao: "activities/shediao/dia_shediao",
    APK_Prefab_timeLimitedActivitySign: "common/prefab/Activity_signIn_Item",
    APK_Prefab_timeLimitedActivity_shediaoMiniGame: "activities/shediao/2_miniGame/res/prefab/road_miniGame",
    APK_Prefab_timeLimitedActivity_shediaoChapter: "activities/shediao/3_activityChapter/res/prefab/road_chapter",
  },
  // Share, favourite, sidebar and shortcut on the hosts
  [bn.BN_SDK]: {
    APK_UIDia_TTFavorite: "tt/dia_ttFavorite",
    APK_UIDia_TTShare: "tt/dia_ttShare",
    APK_UIDia_TTShortCut: "tt/dia_ttShortcut",
    APK_UIDia_TTSidebar: "tt/dia_ttSidebar",
    APK_UIDia_WXShare: "wx/dia_wxShare",
    APK_Btn_TT: "tt/btn_tt",
    APK_UIBtn_WXShare: "wx/btn_share",
  },
  [bn.BN_NewSkillOrModule]: {
    APK_UIDia_NewSkill: "dia_newSkill",
    APK_UIDia_UnlockNewModule: "dia_unlockNewModule",
    APK_UIDia_UnlockNewSkill: "dia_unlockNewSkill",
    APK_SF_UnlockNewSkill: "load/sf/unlockNewSkill/title/",
    APK_SF_UnlockNewModule: "load/sf/unlockNewModule/",
  },
  // Equipment from key boxes
  [bn.BN_OpenBox]: {
    APK_UIDia_GetEquipment: "dia_getEquipment",
    APK_UIDia_MultiSummonHint: "dia_multiSummonHint",
    APK_UIDia_MultiSummonReplaceEquipment: "dia_multiSummonReplaceEquipment",
    APK_UIDia_MultiSummonRewards: "dia_multiSummonRewards",
  },
  // Dragon slayer
  [bn.BN_TuLong]: {
    APK_Scene_TuLong: "scene/tulong",
  },
  // Match-3
  [bn.BN_SubModeThreeElimination]: {
    APK_Scene_SubMode_ThreeElimination: "sub_mode_threeElimination",
    APK_Dia_SubMode_ThreeElimination_LevelList: "dia_subMode_threeElimination_levelList",
  },
  [bn.BN_SubModeGoldPig]: {
    APK_Scene_GoldPig: "Kelm_goldPig",
    APK_UIDia_GoldPigStart: "dia_goldPigStart",
  },
  [bn.BN_SubModeStandOver]: {
    APK_UIDia_StandOverMain: "dia_standOverMain",
    APK_UIDia_StandOverDiaSelectSkill: "dia_standOverDiaSelectSkill",
  },
  [bn.BN_FoxDate]: {
    APK_UIDia_FoxDate: "dia_foxDate",
    APK_UIDia_FoxDate_newDaily: "dia_foxDate_newDaily",
  },
  // Techniques
  [bn.BN_Gongfa]: {
    APK_UIView_Gongfa: "GongFaView",
    APK_UIDia_GongfaDetail: "dia_GongFaDetail",
  },
  // Cultivation
  [bn.BN_XiuXian]: {
    APK_UIDia_XiuXian: "dia_XiuXian",
    APK_EF_XiuXianSmorke: "prefab/ef_smoke_normal",
  },
  // Special weapons
  [bn.BN_LangYa]: {
    APK_UIDia_LangYa: "dia_langya",
    APK_Btn_LangYa: "load/btn_langya",
  },
  // Blade runner
  [bn.BN_RotateSwordGask]: {
    APK_Scene_RotateSwordGask: "scene/zyGask",
  },
  [bn.BN_DailyGift]: {
    APK_UIDia_DailyGift: "dia_dailyGift",
  },
  [bn.BN_Explore]: {
    APK_UIDia_Explore: "dia_explore",
  },
  // The chest's wheel in a battle
  [bn.BN_GamingBox]: {
    APK_UIDia_OpenGamingBox: "dia_openGamingBox3",
  },
  [bn.BN_InfoDetail]: {
    APK_UIDia_InfoDetail: "dia_infoDetail",
  },
  [bn.BN_Quests]: {
    APK_UIDia_Quests: "dia_quests",
  },
  [bn.BN_Setting]: {
    APK_UIDia_Setting: "dia_setting",
  },
  // Market
  [bn.BN_ShiFang]: {
    APK_UIView_ShiFang: "ShiFangView",
  },
  [bn.BN_SignIn]: {
    APK_UIDia_Signin: "dia_signIn",
  },
  [bn.BN_VideoBox]: {
    APK_UIDia_VideoBox: "dia_videoBox",
  },
  [bn.BN_KnifeDurability]: {
    APK_UIDia_KnifeDurability: "dia_knifeDurability",
  },
  [bn.BN_SubModeView]: {
    APK_UIView_SubModeView: "SubModeView",
  },
  [bn.BN_Skin]: {
    APK_UIDia_Skin: "dia_skin",
  },
  [bn.BN_BeginnerGift]: {
    APK_UIDia_BeginnerGift: "dia_beginnerGift",
  },
  [bn.BN_ThePass]: {
    APK_UIDia_ThePass: "dia_thePass",
  },
  [bn.BN_WestSwim]: {
    APK_UIDia_WestSwim: "dia_westswim",
  },
  [bn.BN_Notice]: {
    APK_UIDia_Notice: "dia_notice",
  },
  [bn.BN_WeaponSign]: {
    APK_UIDia_WeaponSign: "dia_weaponSign",
  },
} as const satisfies Record<BundleName, Record<string, string>>;
