import { CLICK, Component, type Label, type Node, type Sprite } from "#engine";
import { ChapterConfig } from "../data/Config_Kelm";
import { GamingData_Kelm as Data } from "../data/GamingData_Kelm";
import { AssetLoader_Kelm } from "../framework/assets/AssetLoader_Kelm";
import { AudioMag } from "../framework/audio/AudioMag";
import { LocalDataManager_Kelm } from "../framework/record/LocalDataManager_Kelm";

/** Leads the player into the first stage that he has not passed yet. */
export class NextStage extends Component {
  btn_startGame!: Node;
  lbl_chapter!: Label;
  lbl_stage!: Label;
  icon!: Sprite;
  private chapter = 0;
  private stage = 0;

  override onEnable(): void {
    this.btn_startGame.on(CLICK, this.onStartGame, this);
    this.choose();
    this.lbl_chapter.text = `第 ${this.chapter + 1} 章`;
    this.lbl_stage.text = `${this.chapter + 1}-${this.stage + 1}`;
    AssetLoader_Kelm.setChapterIcon(this.icon, Number(this.row?.iconName || this.chapter + 1));
  }

  override onDisable(): void {
    this.btn_startGame.offTarget(this);
  }

  private get row() {
    return ChapterConfig[0]?.[this.chapter];
  }

  /** Who has passed everything fights the last stage again. */
  private choose(): void {
    const records = LocalDataManager_Kelm.getInstance();
    this.chapter = Math.min(records.getHighestChapterId(0), (ChapterConfig[0]?.length ?? 1) - 1);
    const stages = this.row?.enemyGeneratorJSONPathArr.length ?? 1;
    this.stage = Math.min(records.getChapterProgress(0, this.chapter), stages - 1);
  }

  private onStartGame(): void {
    AudioMag.getInstance().click();
    Data.currGrade = 0;
    Data.currChapterIndex = this.chapter;
    Data.currChapterProgress = this.stage;
    void AssetLoader_Kelm.toVRINScene();
  }
}
