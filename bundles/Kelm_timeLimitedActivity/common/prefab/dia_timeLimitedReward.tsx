import { BlockInput, ListView, Node, prefab, ref, ScrollArea, Text } from "#engine";
import { TimeLimitedActivityReward_Kelm } from "../../../../src/activities/TimeLimitedActivityReward_Kelm";
import { Backdrop } from "../../../Kelm_3_common/parts/Backdrop";
import { Board } from "../../../Kelm_3_common/parts/Board";
import { RoundButton } from "../../../Kelm_3_common/parts/RoundButton";
import { TapHint } from "../../../Kelm_3_common/parts/TapHint";
import { Title } from "../../../Kelm_3_common/parts/Title";
import questRow from "./questRow";

const [bg, actNode, btn_close, empty] = [ref(Node), ref(Node), ref(Node), ref(Node)];
const content = ref(ListView);

/** What a road asks for, and what it gives. */
export default prefab(
  <node name="dia_timeLimitedReward">
    <TimeLimitedActivityReward_Kelm {...{ bg, actNode, btn_close, content, empty }} />
    <Backdrop ref={bg} />
    <node name="actNode" ref={actNode}>
      <Board width={672} height={840} isPlain>
        <BlockInput />
        <Title y={410} text="任 务" fontSize={56} />
        <ScrollArea name="content" y={-24} width={620} height={732}>
          <ListView ref={content} item={questRow} spacingY={6} paddingBottom={10} />
        </ScrollArea>
        <node ref={empty}>
          <Text text="任务奖励已全部领取" fontSize={32} color={0x6a5338} />
        </node>
        <RoundButton ref={btn_close} x={316} y={404} />
      </Board>
      <TapHint y={-470} />
    </node>
  </node>,
);
