import { BlockInput, ListView, Node, ref, ScrollArea, ScrollView } from "#engine";
import { RewardDia } from "../../../src/trial/tower/RewardDia";
import { Backdrop } from "../../Kelm_3_common/parts/Backdrop";
import { Board } from "../../Kelm_3_common/parts/Board";
import { RoundButton } from "../../Kelm_3_common/parts/RoundButton";
import { Title } from "../../Kelm_3_common/parts/Title";
import rewardItemBar from "./rewardItemBar";

/** What each layer brings whoever wins it for the first time. */
export function Rewards() {
  const bg = ref(Node);
  const exit = ref(Node);
  const scroll = ref(ScrollView);
  const list = ref(ListView);
  return (
    <node name="reward">
      <RewardDia {...{ bg, exit, scroll, list }} />
      <Backdrop ref={bg} />
      <node name="content" y={10}>
        <Board width={650} height={960} isPlain>
          <BlockInput />
          <ScrollArea name="sc" ref={scroll} y={-24} width={590} height={846}>
            <ListView ref={list} item={rewardItemBar} spacingY={6} paddingTop={4} paddingBottom={10} />
          </ScrollArea>
          <Title y={466} text="通关奖励" />
          <RoundButton ref={exit} x={306} y={448} />
        </Board>
      </node>
    </node>
  );
}
