import { ItemType_Kelm as Item } from "../../src/data/Enums_Kelm";
import type { MessageDia_Kelm } from "../../src/framework/dialogs/MessageDia_Kelm";
import type { RewardsDia_Kelm } from "../../src/menu/rewards/RewardsDia_Kelm";
import { example } from "../../src/stage/example";

export default {
  dia_message: example<MessageDia_Kelm>(() => ["江湖路远，\n后会有期。", "告别"]),
  dia_rewards: example<RewardsDia_Kelm>(() => [
    [
      { itemId: Item.c_coin, count: 6000 },
      { itemId: Item.c_boxKey, count: 10 },
      { itemId: Item.RandomGongFaFragment + 204, count: 25 },
      { itemId: Item.c_energy, count: 5 },
      { itemId: Item.c_zijinye, count: 1 },
    ],
  ]),
};
