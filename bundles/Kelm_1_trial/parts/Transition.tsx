import { Label, Layout, Node, Picture, type Ref, ref, Text } from "#engine";
import { TransitionDia } from "../../../src/trial/run/TransitionDia";
import { Backdrop } from "../../Kelm_3_common/parts/Backdrop";
import { Board } from "../../Kelm_3_common/parts/Board";
import { PushButton } from "../../Kelm_3_common/parts/PushButton";
import { Title } from "../../Kelm_3_common/parts/Title";

const Height = ({ y, caption, label }: { y: number; caption: string; label: Ref<Label> }) => (
  <Picture frame="ui/field" type="sliced" y={y} width={500} height={64}>
    <Text x={-228} anchorX={0} text={caption} fontSize={30} color={0x6a5338} />
    <Text x={228} anchorX={1} ref={label} fontSize={38} color={0x2a2320} />
  </Picture>
);

/** Between two layers. */
export function Transition() {
  const items = ref(Node);
  const lbl_max = ref(Label);
  const lbl_pass = ref(Label);
  const newRecord = ref(Node);
  const exit = ref(Node);
  const next = ref(Node);
  const time_out = ref(Label);
  return (
    <node name="transition" width={720} height={1280}>
      <TransitionDia {...{ items, lbl_max, lbl_pass, newRecord, exit, next, time_out }} />
      <Backdrop light={300} />
      <node name="centre" y={20}>
        <Board width={620} height={620}>
          <Title y={322} text="试炼成功" />
          <Height y={180} caption="最大试炼层级:" label={lbl_max} />
          <Height y={104} caption="当前已通过层级:" label={lbl_pass} />
          <node name="newRecord" ref={newRecord} x={45} y={180}>
            <Picture frame="ui/tag" type="sliced" width={138} height={44} />
            <Text text="新纪录！！" x={6} y={1} fontSize={25} color={0xffe27a} />
          </node>
          <node name="items" ref={items} y={-20} height={118}>
            <Layout spacingX={34} />
          </node>
          <PushButton name="exit" ref={exit} x={-160} y={-190} width={212} height={108} text="退出" skin="paper" />
          <PushButton name="next" ref={next} x={124} y={-190} width={252} height={124} text="下一层" fontSize={56} />
        </Board>
        <node name="countDown" y={-366}>
          <Text text="(" x={-152} fontSize={28} color={0xfff3d0} outline={4} />
          <Text ref={time_out} x={-128} fontSize={30} color={0xffe27a} outline={4} />
          <Text text="s)后自动进入下一轮" x={-106} anchorX={0} fontSize={28} color={0xfff3d0} outline={4} />
        </node>
      </node>
    </node>
  );
}
