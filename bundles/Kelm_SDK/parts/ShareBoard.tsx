import { Label, Node, ref } from "#engine";
import type { ShareDia } from "../../../src/hosts/ShareDia";
import { PushButton } from "../../Kelm_3_common/parts/PushButton";
import { BUTTON, frameParts, Note, RewardBoard } from "./RewardBoard";

/** The dialog in which the game is shared; each host has its own component for it. */
export function ShareBoard({ name, dialog: Dialog }: { name: string; dialog: new () => ShareDia }) {
  const frame = frameParts();
  const btn_share = ref(Node);
  const lbl_share = ref(Label);
  const notReward = ref(Node);
  return (
    <node name={name}>
      <Dialog {...frame} {...{ btn_share, lbl_share, notReward }} />
      <RewardBoard parts={frame} title="分享有礼" picture="phones/share" text="每天分享给好友，都有奖励！">
        <PushButton name="btn_share" ref={btn_share} {...BUTTON} text="去 分 享" label={lbl_share} />
        <Note ref={notReward} y={-92} />
      </RewardBoard>
    </node>
  );
}
