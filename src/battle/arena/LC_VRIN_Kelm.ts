import { GamingData_Kelm } from "../../data/GamingData_Kelm";
import { ReportAnalyticsMag_Kelm } from "../../hosts/ReportAnalyticsMag_Kelm";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { Endurance } from "../endurance/Endurance";
import type { Place } from "../modes/Mode";
import { mode } from "../modes/modes";
import { BattleRoot } from "./BattleRoot";

/** Root of the scene in which the battles of the chapters and the stand-over are fought. */
export class LC_VRIN_Kelm extends BattleRoot {
  static ins: LC_VRIN_Kelm;

  protected readonly waitingText = "准备进入江湖...";

  override onLoad(): void {
    LC_VRIN_Kelm.ins = this;
    if (GamingData_Kelm.mode !== "standOver") GamingData_Kelm.mode = "chapters";
    if (this.player.numAdventures === 0) {
      GamingData_Kelm.currGrade = 0;
      GamingData_Kelm.currChapterIndex = 0;
      GamingData_Kelm.currChapterProgress = 0;
    }
    ReportAnalyticsMag_Kelm.ins.onReport_FirstProgress(2);
    super.onLoad();
  }

  protected override begin(place: Place): void {
    super.begin(place);
    if (GamingData_Kelm.mode === "standOver") void this.node.addComponent(Endurance).prepare(this.gamingUI);
    const { currChapterIndex, currChapterProgress } = GamingData_Kelm;
    this.player.numAdventures += 1;
    ReportAnalyticsMag_Kelm.ins.onReport_FirstProgress(3);
    if (mode().isReported) {
      ReportAnalyticsMag_Kelm.ins.onReport_LevelPlayingState("开了一局", currChapterIndex, currChapterProgress);
    }
  }

  override onStopGame(): void {
    ReportAnalyticsMag_Kelm.ins.onReport_FirstProgress(7);
    super.onStopGame();
  }

  private get player() {
    return LocalDataManager_Kelm.getInstance().playerData;
  }
}
