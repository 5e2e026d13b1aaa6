import { Label, Node, Picture, prefab, ref } from "#engine";
import { YSZCDia_Kelm } from "../../src/loading/YSZCDia_Kelm";
import { Backdrop } from "./parts/Backdrop";
import { Board } from "./parts/Board";
import { PolicyText } from "./parts/PolicyText";
import { PushButton } from "./parts/PushButton";
import { TapHint } from "./parts/TapHint";
import { Title } from "./parts/Title";

const bg = ref(Node);
const actNode = ref(Node);
const lbl_yszcDesc = ref(Label);
const btn_close = ref(Node);

export default prefab(
  <node name="dia_yszc">
    <YSZCDia_Kelm {...{ bg, actNode, lbl_yszcDesc, btn_close }} />
    <Backdrop ref={bg} />
    <node name="actNode" ref={actNode}>
      <Board width={632} height={770}>
        <Title y={375} text="隐私政策" />
        <Picture frame="ui/field_light" type="sliced" y={49} width={544} height={504} />
        <PolicyText label={lbl_yszcDesc} name="sc" y={49} width={500} height={476} />
        <PushButton name="btn_close" ref={btn_close} y={-290} width={300} height={104} text="关 闭" fontSize={50} />
      </Board>
      <TapHint y={-440} />
    </node>
  </node>,
);
