import { BlockInput, Label, Node, Picture, prefab, RichText, ref } from "#engine";
import { MultiSummonHintDia_Kelm } from "../../src/progression/equipment/MultiSummonHintDia_Kelm";
import { Backdrop } from "../Kelm_3_common/parts/Backdrop";
import { Board } from "../Kelm_3_common/parts/Board";
import { FilmButton } from "../Kelm_3_common/parts/FilmButton";
import { PushButton } from "../Kelm_3_common/parts/PushButton";
import { TapHint } from "../Kelm_3_common/parts/TapHint";
import { Title } from "../Kelm_3_common/parts/Title";

const bg = ref(Node);
const actNode = ref(Node);
const lbl_title = ref(Label);
const lbl_desc = ref(RichText);
const btn_close = ref(Node);
const btn_open = ref(Node);

export default prefab(
  <node name="dia_multiSummonHint">
    <MultiSummonHintDia_Kelm {...{ bg, actNode, lbl_title, lbl_desc, btn_close, btn_open }} />
    <Backdrop ref={bg} light={120} />
    <node name="actNode" ref={actNode}>
      <Board width={600} height={460}>
        <BlockInput />
        <Picture frame="ui/glow" y={196} width={460} height={330} color={0xffe27a} />
        <Picture frame="scenery/box_open" y={122} anchorY={0} />
        <Title y={120} text="50连抽" label={lbl_title} width={430} fontSize={64} />
        <node color={0x2a2320}>
          <RichText ref={lbl_desc} fontSize={32} lineHeight={52} />
        </node>
        <PushButton
          name="btn_close"
          ref={btn_close}
          x={-136}
          y={-136}
          width={230}
          height={108}
          text="关 闭"
          skin="paper"
          fontSize={46}
        />
        <FilmButton
          name="btn_open"
          ref={btn_open}
          x={128}
          y={-136}
          width={266}
          height={108}
          text="确 定"
          fontSize={48}
        />
      </Board>
      <TapHint y={-272} />
    </node>
  </node>,
);
