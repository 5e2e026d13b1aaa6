import { Align, Node, Picture, type Ref, ref } from "#engine";
import { PauseView_Kelm } from "../../../../src/battle/hud/PauseView_Kelm";
import { Ani_ScaleForever } from "../../../../src/framework/widgets/Ani_ScaleForever";
import { TipsNode_Kelm } from "../../../../src/menu/widgets/TipsNode_Kelm";
import { Backdrop } from "../../../Kelm_3_common/parts/Backdrop";
import { Board } from "../../../Kelm_3_common/parts/Board";
import { PushButton } from "../../../Kelm_3_common/parts/PushButton";
import { SettingButton } from "../../../Kelm_3_common/parts/SettingButton";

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
      <Picture name="moon" frame="load/hud/moon" x={4} y={-186}>
        <TipsNode_Kelm />
      </Picture>
      <Picture name="sword" frame="load/hud/sword" x={128} y={-256} />
      <Picture name="gourd" frame="load/sf/item/103" x={-150} y={-286} width={84} height={84} />
      <Picture name="hero" frame="load/hud/rest" y={-334} anchorY={0} scale={1.06}>
        <Ani_ScaleForever minScale={0.985} maxScale={1.01} duration={1.6} />
      </Picture>
      <PushButton
        name="btn_continue"
        ref={btn_continue}
        y={-386}
        width={408}
        height={134}
        text="继续游戏"
        fontSize={60}
      />
      <PushButton
        name="btn_backStart"
        ref={btn_backStart}
        y={-526}
        width={290}
        height={98}
        text="退出游戏"
        skin="paper"
      />
      <SettingButton x={224} y={-522} scale={1.2} />
    </node>
  );
}
