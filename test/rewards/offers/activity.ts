import { Gift, takeGift } from "../../../src/activities/signIn";
import { newRecord, TimeLimitedActivityUtils_Kelm } from "../../../src/activities/TimeLimitedActivityUtils_Kelm";
import { Config_Kelm as Config } from "../../../src/data/Config_Kelm";
import type { Offer } from "./Offer";

export default {
  "a gift of the hunt": {
    again: "at 04:00, for two weeks",
    earn: ({ sawActivities }) => {
      const [row] = Config.timeLimitedActivitiesConfig;
      if (row && sawActivities.length === 0) sawActivities.push(newRecord(row));
    },
    take: ({ player }) => {
      TimeLimitedActivityUtils_Kelm.ins.updateGoingActivities();
      const [record] = player.sawActivities;
      const day = record?.signRewardState.findIndex(([free]) => !free) ?? -1;
      const row = Config.timeLimitedActivitiesSignRewardConfig.get("shediao")?.[day];
      if (record && row && !record.isOutDated) takeGift(record, row, day, Gift.Free);
    },
  },
} satisfies Record<string, Offer>;
