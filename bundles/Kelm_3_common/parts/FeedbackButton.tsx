import { Button, type NodeProps, Picture, Text } from "#engine";
import { ShowFeedbackDiaBtn_Kelm } from "../../../src/menu/feedback/ShowFeedbackDiaBtn_Kelm";

/** Lets the player say what he thinks of the game. */
export const FeedbackButton = (place: NodeProps) => (
  <node name="btn_feedback" width={84} height={92} {...place}>
    <ShowFeedbackDiaBtn_Kelm />
    <Button />
    <Picture frame="ui/round" y={10} width={64} height={64} />
    <Picture frame="ui/icon/feedback" y={12} width={42} height={42} />
    <Text text="反馈" y={-34} fontSize={22} color={0xfff8e6} outline={5} />
  </node>
);
