import { Config_Kelm as Config, NormalExpConfig_Kelm as NEED } from "../../../src/data/Config_Kelm";
import { ItemType_Kelm as Item } from "../../../src/data/Enums_Kelm";
import type { PlayerData_Kelm } from "../../../src/data/PlayerData_Kelm";
import type { Change, Trade } from "../Books";

const allPieces = (player: PlayerData_Kelm) =>
  [...player.equipmentDataArr, ...player.summonedEquipment, player.boxContent].filter((piece) => piece !== null);

/** Each piece has experience in it, which is the hero's when it is broken down. */
const found = (count: number): Change => ({ pieces: count, experience: [8 * count, 46 * count] });
const boxes = (count: number): Change => ({ [Item.c_boxKey]: -count, ...found(count) });

export const equipment: Trade = {
  accounts: {
    pieces: (player) => allPieces(player).length,
    "pieces in the key box": ({ boxContent }) => (boxContent ? 1 : 0),
    experience: (player) =>
      allPieces(player).reduce(
        (sum, { quality }) => sum + (Config.DiscordEquipmentExpRewards[quality] ?? 0),
        NEED.slice(0, player._lv).reduce((sum, need) => sum + need, player.curExp),
      ),
    "experience on this level": ({ curExp }) => Math.min(0, curExp),
    "day of the free boxes": ({ last10SummonTime }) => last10SummonTime,
  },
  deals: {
    "a key box is opened": { "pieces in the key box": 1, ...found(1) },
    "its piece is worn or broken": { "pieces in the key box": -1, [Item.c_boxKey]: -1 },
    "pieces are broken": { pieces: [-200, -1] },
    "ten boxes": { [Item.c_coin]: -1000, ...boxes(10) },
    "ten boxes for free": { "day of the free boxes": [1, Number.POSITIVE_INFINITY], ...boxes(10) },
    "fifty boxes for a video": { "video 9": -1, ...boxes(50) },
    "a hundred boxes for a video": { "video 9": -1, ...boxes(100) },
  },
};
