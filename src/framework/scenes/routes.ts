import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import type { Route } from "./SceneSwitch";

/** Every scene that the player can be sent to, and how he gets there. */
export const routes = {
  main: {
    text: "正在打道回府...",
    bundles: [Asset.BN_Main],
    scene: Asset.APK_Scene_Main,
    fillsBar: true,
    endsOverlay: true,
  },
  chapter: {
    text: "准备进入江湖...",
    bundles: [Asset.BN_CommonGame, Asset.BN_VRIN],
    scene: Asset.APK_Scene_VRIN,
  },
  trial: {
    text: "正在前往试炼...",
    bundles: [Asset.BN_CommonGame, Asset.BN_Trial],
    scene: Asset.APK_Scene_Trial,
    fillsBar: true,
    endsOverlay: true,
  },
  journey: {
    text: "正在前往西游穿越地...",
    bundles: [Asset.BN_CommonGame, Asset.BN_VRIN, Asset.BN_WestSwim],
    scene: Asset.APK_Scene_WestSwim,
    fillsBar: true,
  },
  goldPigs: {
    text: "正在前往金猪躲猫猫...",
    bundles: [Asset.BN_CommonGame, Asset.BN_SubModeGoldPig],
    scene: Asset.APK_Scene_GoldPig,
    fillsBar: true,
  },
  matchThree: {
    text: "定位大兵位置...",
    bundles: [Asset.BN_SubModeThreeElimination],
    scene: Asset.APK_Scene_SubMode_ThreeElimination,
    endsOverlay: true,
  },
  pourBullet: {
    text: "装填子弹中...",
    bundles: [Asset.BN_PourBullet],
    scene: Asset.APK_Scene_PourBullet,
    event: "PourBullet",
  },
  bladeRunner: {
    text: "拨动刀片中...",
    bundles: [Asset.BN_CommonGame, Asset.BN_RotateSwordGask],
    scene: Asset.APK_Scene_RotateSwordGask,
    endsOverlay: true,
  },
  dragonSlayer: {
    text: "盘龙即将苏醒...",
    bundles: [Asset.BN_CommonGame, Asset.BN_TuLong],
    scene: Asset.APK_Scene_TuLong,
    event: "TuLong",
  },
  activityGame: {
    text: "打开活动小游戏中...",
    bundles: [],
    scene: Asset.APK_Scene_timeLimitedActivity,
    event: "ActivityMiniGame",
  },
  activityChapter: {
    text: "正在前往活动场景...",
    bundles: [Asset.BN_CommonGame, Asset.BN_VRIN, Asset.BN_TimeLimitedActivity],
    scene: Asset.APK_ChapterScene_timeLimitedActivity,
    fillsBar: true,
  },
} satisfies Record<string, Route>;
