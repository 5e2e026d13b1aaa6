import type { NodeProps } from "#engine";
import { ShowFeedbackDiaBtn_Kelm } from "../../../src/menu/feedback/ShowFeedbackDiaBtn_Kelm";
import { Aside } from "./Aside";

/** Lets the player say what he thinks of the game. */
export const FeedbackButton = (place: NodeProps) => (
  <Aside name="btn_feedback" icon="ui/icon/feedback" text="反馈" {...place}>
    <ShowFeedbackDiaBtn_Kelm />
  </Aside>
);
