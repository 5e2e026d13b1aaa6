import { Label, Node, Picture, prefab, ref, Text } from "#engine";
import { QuestRow } from "../../../../src/activities/QuestRow";
import { RewardItem } from "../../../../src/framework/items/RewardItem";
import { Item } from "../../../Kelm_3_common/parts/Item";
import { PushButton } from "../../../Kelm_3_common/parts/PushButton";

const [rewardName, rewardProgress, lbl_get] = [ref(Label), ref(Label), ref(Label)];
const thing = ref(RewardItem);
const btn_get = ref(Node);

export default prefab(
  <node name="questRow" width={600} height={116}>
    <QuestRow things={[thing]} {...{ rewardName, rewardProgress, btn_get, lbl_get }} />
    <Picture frame="ui/field" type="sliced" width={600} height={108} />
    <node name="rewardNode" x={-242}>
      <Item ref={thing} size={84} isCalm />
    </node>
    <Text
      ref={rewardName}
      name="rewardName"
      x={-188}
      y={20}
      width={312}
      height={40}
      anchorX={0}
      overflow="shrink"
      align="left"
      fontSize={27}
      color={0x2a2320}
    />
    <Text ref={rewardProgress} name="rewardProgress" x={-188} y={-22} anchorX={0} fontSize={28} color={0xa85a10} />
    <PushButton
      name="btn_get"
      ref={btn_get}
      label={lbl_get}
      x={214}
      y={-2}
      width={144}
      height={80}
      text=""
      fontSize={36}
    />
  </node>,
);
