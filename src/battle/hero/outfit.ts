import { ConfigArr_PlayerSkinData, type PlayerSkinData } from "../../data/assets/playerSkins";
import { WeaponType_Kelm as Weapon } from "../../data/skills/skillIds";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";

const player = () => LocalDataManager_Kelm.getInstance().playerData;

/** How the hero looks. */
export const wornSkin = (): PlayerSkinData | undefined =>
  ConfigArr_PlayerSkinData.find(({ id }) => id === player().currSkinId);

/** The special weapon that the player has chosen, if the hero's looks go with it. */
export function equippedWeapon(): Weapon | null {
  const equipped = player().specialWeapon_currEquipId;
  if (equipped < 0) return null;
  const id: Weapon = Weapon.Special_None + equipped + 1;
  const skin = wornSkin() ?? ConfigArr_PlayerSkinData[0];
  return skin?.specialWeaponArr.includes(id) ? id : null;
}
