import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { changeHero } from "../changeHero";
import { SpecialWeaponUtil_Kelm as Util } from "./SpecialWeaponUtil_Kelm";

export const isEquipped = (index: number): boolean =>
  LocalDataManager_Kelm.getInstance().playerData.specialWeapon_currEquipId === index;

/** The hero takes the weapon along instead of the other one, or lays it down. */
export function toggleEquipped(index: number): void {
  const wasEquipped = isEquipped(index);
  changeHero(() => {
    LocalDataManager_Kelm.getInstance().playerData.specialWeapon_currEquipId = wasEquipped ? -1 : index;
  });
  Messages.onShowUIFloatText.executeDelegates(`${wasEquipped ? "已卸下" : "已装备"}${Util.getWeaponName(index)}`);
}
