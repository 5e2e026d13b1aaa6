import { prefab, Text } from "#engine";
import { VideoUnlockSkillBtn_Kelm } from "../../../../../src/battle/hud/VideoUnlockSkillBtn_Kelm";
import { VideoIcon_LionRoar_Kelm } from "../../../../../src/menu/widgets/VideoIcon_LionRoar_Kelm";
import { FightButton } from "../../../parts/FightButton";

export default prefab(
  <FightButton icon="load/sf/item/208" motion={<VideoIcon_LionRoar_Kelm />}>
    <VideoUnlockSkillBtn_Kelm />
    <Text y={-58} text="狮吼功" fontSize={24} color={0xfff6df} outline={3} />
  </FightButton>,
);
