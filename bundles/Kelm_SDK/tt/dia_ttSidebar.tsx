import { Node, prefab, ref } from "#engine";
import { TTSidebarDia_Kelm } from "../../../src/hosts/douyin/TTSidebarDia_Kelm";
import { PushButton } from "../../Kelm_3_common/parts/PushButton";
import { BUTTON, frameParts, Note, RewardBoard } from "../parts/RewardBoard";

const frame = frameParts();
const btn_navigate = ref(Node);
const notReward = ref(Node);

export default prefab(
  <node name="dia_ttSidebar">
    <TTSidebarDia_Kelm {...frame} {...{ btn_navigate, notReward }} />
    <RewardBoard parts={frame} title="侧边栏福利" picture="phones/sidebar" text="每天从侧边栏进入游戏，都有奖励！">
      <PushButton name="btn_navigate" ref={btn_navigate} {...BUTTON} text="去侧边栏" />
      <Note ref={notReward} />
    </RewardBoard>
  </node>,
);
