import { type Camera, Component, instantiate, type Node, view } from "#engine";
import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { GamingData_Kelm } from "../../data/GamingData_Kelm";
import { AssetLoader_Kelm } from "../../framework/assets/AssetLoader_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { MathUtils } from "../../framework/utils/MathUtils";
import type { Joystick_common } from "../../framework/widgets/Joystick_common";
import { Player_Kelm } from "../hero/Player_Kelm";
import "../collision/PrefQuadTreeCollisionManager_Kelm";
import "../rules";
import { setOrtho } from "./cameraRects";
import { DropItemMag_Kelm } from "./drops/DropItemMag_Kelm";
import { PotMag_Kelm } from "./drops/PotMag_Kelm";
import { VideoDropItemMag_Kelm } from "./drops/VideoDropItemMag_Kelm";

/** Sets up the arena of any battle, and looks after its camera and the crowd of enemies. */
export class GameManager_Kelm extends Component {
  static ins: GameManager_Kelm;

  gameCamera!: Camera;
  playerNode!: Node;
  /** Parent of everything that battles take from pools. */
  gameObjNode!: Node;
  mapParentNode!: Node;
  enemyBulletNode_middle!: Node;
  enemyBulletNode_high!: Node;

  private orthoSize = Config.CameraOrthoSize;
  private changeGameCameraOrthoTimer = 0;
  private changeGameCameraOrthoDuration = 0;
  private changeGameCameraOrthoStartValue = 0;
  private changeGameCameraOrthoTargetValue = 0;

  override onLoad(): void {
    GameManager_Kelm.ins = this;
    GamingData_Kelm.enemyBulletNode_middle = this.enemyBulletNode_middle;
    GamingData_Kelm.enemyBulletNode_high = this.enemyBulletNode_high;
    GamingData_Kelm.gameCamera = this.gameCamera;
    GamingData_Kelm.gameCameraNode = this.gameCamera.node;
    GamingData_Kelm.GameObjNode = this.gameObjNode;
    Messages.onChangeGameCameraOrtho.addDelegate(this.onChangeGameCameraOrtho, this);
    view.on("resize", this.applyOrtho, this);
  }

  override onDestroy(): void {
    Messages.onChangeGameCameraOrtho.removeDelegate(this.onChangeGameCameraOrtho, this);
    view.off("resize", this.applyOrtho, this);
  }

  override update(dt: number): void {
    if (GamingData_Kelm.isGamePause) return;
    this.zoom(dt);
    GamingData_Kelm.updateCameraRect();
  }

  /** Without its picture the arena is empty, but there. */
  async onLoadMap(mapPath: string): Promise<void> {
    const map = await AssetLoader_Kelm.getMapPrefab(mapPath);
    if (map && this.isValid) this.mapParentNode.addChild(instantiate(map));
  }

  onStartGame(joystick: Joystick_common | null): void {
    this.changeGameCameraOrthoDuration = 0;
    this.orthoSize = Config.CameraOrthoSize;
    this.applyOrtho();
    this.hero.onInit(joystick);
    GamingData_Kelm.updateCameraRect();
    PotMag_Kelm.ins.onStartGame();
    VideoDropItemMag_Kelm.ins.onStartGame();
  }

  onStopGame(): void {
    DropItemMag_Kelm.ins.onStopGame();
    PotMag_Kelm.ins.onStopGame();
    VideoDropItemMag_Kelm.ins.onStopGame();
    this.mapParentNode.destroyChildren();
    this.hero.onStopGame();
    this.onRcoverySomeNode();
  }

  /** Everything that came out of a pool goes back there. */
  onRcoverySomeNode(): void {
    for (const layer of [this.gameObjNode, this.enemyBulletNode_high, this.enemyBulletNode_middle]) {
      for (const node of [...layer.children].reverse()) node.emit(Config.e_OnExitBattleRoundRecoveryGameObjNode);
    }
  }

  onChangeGameCameraOrtho(seconds: number, orthoSize: number): void {
    this.changeGameCameraOrthoTimer = 0;
    this.changeGameCameraOrthoDuration = seconds;
    this.changeGameCameraOrthoStartValue = this.orthoSize;
    this.changeGameCameraOrthoTargetValue = orthoSize;
  }

  private get hero(): Player_Kelm {
    return this.playerNode.getComponent(Player_Kelm) as Player_Kelm;
  }

  private zoom(dt: number): void {
    const { changeGameCameraOrthoStartValue: start, changeGameCameraOrthoTargetValue: target } = this;
    const duration = this.changeGameCameraOrthoDuration;
    if (this.changeGameCameraOrthoTimer >= duration) return;
    this.changeGameCameraOrthoTimer += dt;
    const share = this.changeGameCameraOrthoTimer / duration;
    this.orthoSize = share < 1 ? MathUtils.lerp(start, target, share) : target;
    this.applyOrtho();
  }

  private applyOrtho(): void {
    setOrtho(this.orthoSize);
  }
}
