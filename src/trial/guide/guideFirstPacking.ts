import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { loadDialog } from "../../framework/dialogs/loadDialog";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { ReportAnalyticsMag_Kelm } from "../../hosts/ReportAnalyticsMag_Kelm";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";

/** Whoever has not been shown yet how to pack is shown it now; if the guide cannot be had, he packs alone this time. */
export async function guideFirstPacking(): Promise<void> {
  const records = LocalDataManager_Kelm.getInstance();
  if (records.playerData.isGuideBackpack) return;
  Data.isGuideBackpack = true;
  ReportAnalyticsMag_Kelm.ins.onReport_BPGuide("0-触发引导");
  if (!(await loadDialog(Asset.APK_UIDia_BackpackGuide))) {
    Data.isGuideBackpack = false;
    return;
  }
  Messages.onShowDia.executeDelegates(Asset.APK_UIDia_BackpackGuide, () => {
    records.playerData.isGuideBackpack = true;
    Data.isGuideBackpack = false;
  });
}
