import type { Label, Node } from "#engine";
import { ItemType_Kelm as Item } from "../../data/Enums_Kelm";
import { GamingData_Kelm } from "../../data/GamingData_Kelm";
import { BaseUIDialog_Kelm } from "../../framework/dialogs/BaseUIDialog_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { watchVideo } from "../../framework/platform/watchVideo";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { summon } from "./summoning";

const wordsFor = (count: number): string =>
  `<b>用<color=#7030a0>${count}</color>把钥匙一次打开<color=#7030a0>${count}</color>个宝箱\n品质概率与单个宝箱相同</b>`;

/** Opens fifty or a hundred boxes at once for a video. */
export class MultiSummonHintDia_Kelm extends BaseUIDialog_Kelm {
  lbl_title!: Label;
  lbl_desc!: Label;
  btn_close!: Node;
  btn_open!: Node;
  private summonCount = 50;

  onInit(host: Node, count: number): void {
    this.onInitBg(host);
    this.summonCount = count;
    this.lbl_title.text = `${count}连抽`;
    this.lbl_desc.text = wordsFor(count);
  }

  protected onInitEvent(): void {
    this.wire(this.btn_open, () => watchVideo(`9-连抽${this.summonCount}`, () => this.summon()), "deliberate");
    this.wire(this.btn_close, this.decline);
  }

  private summon(): void {
    const { playerData } = LocalDataManager_Kelm.getInstance();
    if (!playerData.item_checkCountById(Item.c_boxKey, this.summonCount)) return;
    this.close();
    summon(this.summonCount);
  }

  private decline(): void {
    this.onHide(() => {
      // the first steps through the menu go on without a box
      if (GamingData_Kelm.isGuideBox) Messages.onCompMultiSummon.executeDelegates();
      Messages.onRemoveDia.executeDelegates(this.node);
    });
  }
}
