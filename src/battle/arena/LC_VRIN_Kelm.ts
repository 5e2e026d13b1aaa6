import { BEFORE_SCENE_LAUNCH, Component, director, type Node } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { ChapterConfig, Config_Kelm as Config } from "../../data/Config_Kelm";
import { GamingData_Kelm } from "../../data/GamingData_Kelm";
import type { ChapterData } from "../../data/sheetRows";
import { AssetLoader_Kelm } from "../../framework/assets/AssetLoader_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";
import { AudioType } from "../../framework/audio/AudioType";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { NodePoolManager } from "../../framework/pools/NodePoolManager";
import { NodepoolUtils_Kelm } from "../../framework/pools/NodepoolUtils_Kelm";
import { Joystick_common } from "../../framework/widgets/Joystick_common";
import { ReportAnalyticsMag_Kelm } from "../../hosts/ReportAnalyticsMag_Kelm";
import { TTSDKMag_Kelm } from "../../hosts/TTSDKMag_Kelm";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { EnemyManager_Kelm } from "../enemies/EnemyManager_Kelm";
import { mode } from "../modes/modes";
import type { GameManager_Kelm } from "./GameManager_Kelm";

/**
 * Pools with which every battle begins; they grow as they are used. What must show at once when it is first needed stands
 * at the end.
 */
const pools = [
  Asset.APK_Obj_DropItem,
  Asset.APK_Obj_Pot,
  Asset.APK_Obj_Box,
  ...Asset.APKMap_Obj_DropItem.values(),
  Asset.APK_Obj_FloatText,
  Asset.APK_Obj_FlyingKnife,
  Asset.APK_EF_Buff_Burn,
  Asset.APK_EF_Buff_Slow,
  Asset.APK_EF_Buff_Stun,
  Asset.APK_EF_Buff_Freeze,
  Asset.APK_EF_Buff_MoveSpeedUp,
].map((key) => ({ key, count: 1 }));

/** Milliseconds. */
const SECOND_TRY = 3000;

/** Root of the scene in which the battles of the chapters and the stand-over are fought: makes them ready and ends them. */
export class LC_VRIN_Kelm extends Component {
  static ins: LC_VRIN_Kelm;

  /** The world of the battle, switched on when everything is there. */
  gameNode!: Node;
  gameManager!: GameManager_Kelm;
  declare gamingUI: Node;
  declare joystick: Joystick_common;

  override onLoad(): void {
    LC_VRIN_Kelm.ins = this;
    GamingData_Kelm.isGaming = true;
    if (GamingData_Kelm.mode !== "standOver") GamingData_Kelm.mode = "chapters";
    this.gameNode.active = false;
    this.gamingUI = this.node.find("uiNode/GamingUI_Kelm") as Node;
    this.joystick = this.gamingUI.find("joystick")?.getComponent(Joystick_common) as Joystick_common;
    this.gamingUI.active = false;
    director.contacts.enabled = true;
    GamingData_Kelm.gamePauseState = 1;
    globalThis.isCanCtrl = true;
    if (this.player.numAdventures === 0) {
      GamingData_Kelm.currGrade = 0;
      GamingData_Kelm.currChapterIndex = 0;
      GamingData_Kelm.currChapterProgress = 0;
    }
    void this.onStartGame();
  }

  override onEnable(): void {
    Messages.onBackMainScene.addDelegate(this.onStopGame, this);
  }

  override start(): void {
    AssetLoader_Kelm.preLoadPrefab(Asset.APK_UIDia_OpenGamingBox);
  }

  override onDisable(): void {
    Messages.onBackMainScene.removeDelegate(this.onStopGame, this);
  }

  async onStartGame(): Promise<void> {
    ReportAnalyticsMag_Kelm.ins.onReport_FirstProgress(2);
    globalThis.waitingStartFunc?.("准备进入江湖...", true);
    const { currGrade, currChapterIndex, currChapterProgress } = GamingData_Kelm;
    const chapter = ChapterConfig[currGrade]?.[currChapterIndex];
    const sheet = chapter?.enemyGeneratorJSONPathArr[currChapterProgress];
    await NodepoolUtils_Kelm.onInitNodepoolArr(pools, globalThis.waitingFunc);
    if (chapter) await this.gameManager.onLoadMap(chapter.mapPath);
    const isReady = sheet !== undefined && (await EnemyManager_Kelm.ins.onInit(sheet));
    if (!this.isValid || !GamingData_Kelm.isGaming) return;
    if (chapter && isReady) this.begin(chapter);
    else this.giveUp();
  }

  /** Goes through without a break: a mode that waits for the event finds the battle standing. */
  private begin(chapter: ChapterData): void {
    const { player } = this;
    const { currChapterIndex, currChapterProgress } = GamingData_Kelm;
    director.emit(BEFORE_SCENE_LAUNCH);
    globalThis.waitingEndFunc?.();
    GamingData_Kelm.onInitData(player);
    this.gameNode.active = true;
    this.gamingUI.active = true;
    this.gameManager.onStartGame(this.joystick);
    player.numAdventures += 1;
    player.battlePrice = 0;
    LocalDataManager_Kelm.getInstance().onSaveData();
    ReportAnalyticsMag_Kelm.ins.onReport_FirstProgress(3);
    if (mode().isReported) {
      ReportAnalyticsMag_Kelm.ins.onReport_LevelPlayingState("开了一局", currChapterIndex, currChapterProgress);
    }
    AudioMag.getInstance().playBGM(chapter.bgm);
    // a phone takes seconds to make it, and the boss would step into silence
    AudioMag.getInstance().preLoadSound(Config.BGM_Boss);
  }

  /** Without its enemies a battle would never end. */
  private giveUp(): void {
    Messages.onShowUIFloatText.executeDelegates("加载失败，请重试");
    this.onStopGame();
  }

  onStopGame(): void {
    GamingData_Kelm.isGaming = false;
    EnemyManager_Kelm.ins.onStopGame();
    this.gameManager.onStopGame();
    this.gameNode.active = false;
    this.gamingUI.active = false;
    AudioMag.getInstance().playBGM(AudioType.bgm_start);
    AudioMag.getInstance().stopSound_allLoop();
    ReportAnalyticsMag_Kelm.ins.onReport_FirstProgress(7);
    NodePoolManager.getInstance().clearAll_IgnoreGlobal();
    TTSDKMag_Kelm.ins?.collectMemory();
    void this.goHome();
  }

  /** There is nothing to be done or seen here any more, so a menu that could not be loaded is asked for again. */
  private async goHome(): Promise<void> {
    while (this.isValid) {
      await AssetLoader_Kelm.toMainScene();
      if (!this.isValid) return;
      globalThis.waitingStartFunc?.("加载失败，正在重试...");
      await new Promise((resolve) => setTimeout(resolve, SECOND_TRY));
    }
  }

  private get player() {
    return LocalDataManager_Kelm.getInstance().playerData;
  }
}
