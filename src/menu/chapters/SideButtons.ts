import { assets, Component, instantiate, type Node, Prefab } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { FunctionPreviewEnum as Feature } from "../../data/Entities_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { TTSDKMag_Kelm } from "../../hosts/TTSDKMag_Kelm";
import { WXSDKMag_Kelm } from "../../hosts/WXSDKMag_Kelm";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { FunctionUnlockManager_Kelm } from "../unlocks/FunctionUnlockManager_Kelm";

/** As many buttons as fit into the first row. */
const ROW = 4;

/** Puts those buttons beside the chapter that come and go: gifts, and what the game's host offers. */
export class SideButtons extends Component {
  /** For the beginner's gift. */
  top_right!: Node;
  /** Rows for all others. */
  rightTopLayout!: Node;
  layout2!: Node;

  override onEnable(): void {
    TTSDKMag_Kelm.ins?.onInitBtnTT(this.rightTopLayout);
    WXSDKMag_Kelm.ins?.onInitShareBtn(this.rightTopLayout);
    this.scheduleOnce(this.offerBeginnerGift, 1);
    this.onCheckTimeLimiteBtn();
    Messages.onCheckTimeLimitedBtn.addDelegate(this.onCheckTimeLimiteBtn, this);
  }

  override onDisable(): void {
    Messages.onCheckTimeLimitedBtn.removeDelegate(this.onCheckTimeLimiteBtn, this);
  }

  private readonly offerBeginnerGift = (): void => {
    const isOpen = FunctionUnlockManager_Kelm.Instance.checkFunctionIsUnlock(Feature.Function_beginnerGift);
    if (isOpen && !LocalDataManager_Kelm.getInstance().beginnerGift_isGotAll()) {
      addButton(this.top_right, Asset.APK_Btn_BeginnerGift);
    }
  };

  private onCheckTimeLimiteBtn(): void {
    const { rightTopLayout, layout2 } = this;
    const { timeLimitedGiftRewardData } = LocalDataManager_Kelm.getInstance().playerData;
    const key = Asset.APK_Btn_TimeLimitedGiftBtn;
    if (timeLimitedGiftRewardData.length === 0 || [rightTopLayout, layout2].some((row) => row.find(nameOf(key))))
      return;
    const isFull = rightTopLayout.children.filter(({ active }) => active).length >= ROW;
    addButton(isFull ? layout2 : rightTopLayout, key);
  }
}

const nameOf = (path: string): string => path.slice(path.lastIndexOf("/") + 1);

/** The menu's own bundle is there while the menu is; a button that is still to be built is left out. */
function addButton(parent: Node, path: string): void {
  const button = assets.getBundle(Asset.BN_Main)?.peek(path, Prefab);
  if (button) parent.addChild(instantiate(button));
}
