import type { Label, ListView } from "#engine";
import { Config_Kelm as Config } from "../data/Config_Kelm";
import type { ActivityRecord } from "../data/PlayerData_Kelm";
import type { ActivityStoreData } from "../data/sheetRows";
import { DelegateManager_Kelm as Messages } from "../framework/messages/DelegateManager_Kelm";
import { ActivityPage } from "./ActivityPage";
import { StoreItem } from "./StoreItem";
import { coinsOf, exchange } from "./store";

/** A trader takes the coins of the activity. */
export class StorePage extends ActivityPage {
  store_Content!: ListView;
  activityCoinLabel!: Label;

  show(activity: string, record: ActivityRecord): void {
    const rows = Config.timeLimitedActivitiesStoreConfig.get(activity) ?? [];
    if (rows.length === 0) console.log("获取商店数据失败");
    this.activityCoinLabel.text = String(coinsOf(record));
    this.store_Content.show(rows, (node, row) => {
      node.getComponent(StoreItem)?.show(record, row, () => this.buy(activity, record, row));
    });
  }

  private buy(activity: string, record: ActivityRecord, row: ActivityStoreData): void {
    const objection = exchange(record, row);
    if (objection === null) this.show(activity, record);
    else Messages.onShowUIFloatText.executeDelegates(objection);
  }
}
