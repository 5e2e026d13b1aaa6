import { ShiFang_JiShi_ItemAcquisitionMethod_Kelm } from "./Enums_Kelm";

/** One offer of the market. */
export class ShiFang_JiShiItemData {
  itemId = 0;
  count = 0;
  isSoldOut = false;
  acquisitionMethod = ShiFang_JiShi_ItemAcquisitionMethod_Kelm.Free;
  /** For the whole offer, in the currency that `acquisitionMethod` names. */
  price = 0;
}
