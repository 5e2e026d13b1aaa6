import { ItemType_Kelm as Item } from "../../data/Enums_Kelm";
import type { Reward } from "../../data/sheetRows";

/**
 * The codes that the game's makers hand out, and at the same places what each is worth. Here stand only their
 * fingerprints, which `sha256` makes. They hide a code from whoever reads the game, but one of three letters and three
 * digits is found within seconds by trying all there are: what must stay secret has to be twice as long.
 */
export const redeemCodes: { redeemcode_str: string[]; gold: (readonly Reward[])[] } = {
  redeemcode_str: [
    "d5ce8622b775ce2234697244cbcb40308937a9e2d8ec137fa027c2af2c4ecc3b",
    "d5c7a11d149fbdff5dd3b169ebbc0264c48a6372fbdd113461d72378f079f779",
    "5c03f3d9a4faa2d5cb58cfdc0d083980b391465bf5313dd8ee80993369c1db40",
  ],
  gold: [
    [
      [Item.c_coin, 2000],
      [Item.c_zijinye, 200],
    ],
    [
      [Item.RandomGongFaFragment, 20],
      [Item.c_boxKey, 100],
    ],
    [
      [Item.RandomGongFaFragment, 50],
      [Item.c_lingqi, 50_000],
    ],
  ],
};
