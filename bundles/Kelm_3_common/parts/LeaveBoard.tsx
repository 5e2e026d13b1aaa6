import { type Node, type Ref, Text } from "#engine";
import { Backdrop } from "./Backdrop";
import { Board } from "./Board";
import { PushButton } from "./PushButton";
import { Title } from "./Title";

interface Answer {
  name: string;
  ref: Ref<Node>;
  text?: string;
}

interface Props {
  actNode: Ref<Node>;
  title?: string;
  question: string;
  leave: Answer;
  stay: Answer;
}

/** Asks the player of a small game whether he wants to leave it. */
export const LeaveBoard = ({ actNode, title = "暂 停", question, leave, stay }: Props) => (
  <>
    <Backdrop />
    <node name="actNode" ref={actNode}>
      <Board width={560} height={330} />
      <Title y={165} text={title} fontSize={52} />
      <Text text={question} y={46} fontSize={34} color={0x4a2a12} />
      <PushButton text="退出" {...leave} x={-128} y={-72} width={230} height={100} skin="paper" />
      <PushButton text="继续" {...stay} x={128} y={-72} width={230} height={100} />
    </node>
  </>
);
