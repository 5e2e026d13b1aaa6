import { Align, Node, type Ref, ref } from "#engine";
import { PauseView_Kelm } from "../../../../src/battle/hud/PauseView_Kelm";
import { Backdrop } from "../../../Kelm_3_common/parts/Backdrop";
import { Board } from "../../../Kelm_3_common/parts/Board";
import { RestingHero } from "./RestingHero";

/** The hero takes a rest too, in the light of the moon; the board behind the list of his skills hangs above him. */
export function PausePanel({ ref: view }: { ref: Ref<Node> }) {
  const btn_continue = ref(Node);
  const btn_backStart = ref(Node);
  return (
    <node name="pauseView" ref={view} active={false} width={720} height={1280}>
      <PauseView_Kelm {...{ btn_continue, btn_backStart }} />
      <Backdrop opacity={194} />
      <node name="top" height={378} width={664}>
        <Align target="safe" top={110} centerX={0} />
        <Board width={664} height={378} />
      </node>
      <RestingHero {...{ btn_continue, btn_backStart }} />
    </node>
  );
}
