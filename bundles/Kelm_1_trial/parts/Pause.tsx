import { Node, ref } from "#engine";
import { PauseDia } from "../../../src/trial/run/PauseDia";
import { RestingHero } from "../../Kelm_2_commonGame/parts/hud/RestingHero";
import { Backdrop } from "../../Kelm_3_common/parts/Backdrop";
import { Title } from "../../Kelm_3_common/parts/Title";

/** The tower waits. */
export function Pause() {
  const btn_continue = ref(Node);
  const btn_backStart = ref(Node);
  return (
    <node name="pause" width={720} height={1280}>
      <PauseDia {...{ btn_continue, btn_backStart }} />
      <Backdrop opacity={194} />
      <node name="act" y={120}>
        <Title text="歇息片刻" y={240} />
        <RestingHero {...{ btn_continue, btn_backStart }} />
      </node>
    </node>
  );
}
