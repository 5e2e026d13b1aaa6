import { Config_Asset_Kelm as Asset } from "../data/Config_Asset_Kelm";
import type { PlayerData_Kelm } from "../data/Entities_Kelm";

/** Puts on another skin when the current one is no longer on offer, if possible one that the player owns. */
export function wearOfferedSkin(player: PlayerData_Kelm): void {
  const skins = Asset.ConfigArr_PlayerSkinData.filter((skin) => !skin.isHiding);
  if (skins.some((skin) => skin.id === player.currSkinId)) return;
  const skin = skins.find(({ id }) => player.unlockSkinArr.includes(id)) ?? skins[0];
  if (!skin) return;
  player.currSkinId = skin.id;
  if (!player.unlockSkinArr.includes(skin.id)) player.unlockSkinArr.push(skin.id);
}
