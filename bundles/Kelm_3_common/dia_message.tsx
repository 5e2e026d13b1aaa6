import { Align, Label, Layout, Node, Picture, prefab, ref, ScrollArea, ScrollView, Text } from "#engine";
import { MessageDia_Kelm } from "../../src/framework/dialogs/MessageDia_Kelm";
import { Backdrop } from "./parts/Backdrop";
import { PushButton } from "./parts/PushButton";
import { TapHint } from "./parts/TapHint";
import { Title } from "./parts/Title";

const bg = ref(Node);
const actNode = ref(Node);
const content = ref(Node);
const scrollView = ref(ScrollView);
const lbl_title = ref(Label);
const lbl_message = ref(Label);
const btn_close = ref(Node);
const lbl_closeBtnDesc = ref(Label);

const WIDTH = 500;
/** Cuts a line in half where more of them follow. */
const HEIGHT = 540;

/** The board is as high as what lies on it. */
export default prefab(
  <node name="dia_message">
    <MessageDia_Kelm {...{ bg, actNode, lbl_title, lbl_message, scrollView, btn_close, lbl_closeBtnDesc }} />
    <Backdrop ref={bg} />
    <node name="actNode" ref={actNode}>
      <Picture name="board" frame="ui/board" type="sliced">
        <Align target={content} left={-66} right={-66} top={-102} bottom={-40} />
      </Picture>
      <Picture frame="ui/grain" type="tiled" opacity={80}>
        <Align target={content} left={-48} right={-48} top={-84} bottom={-22} />
      </Picture>
      <Picture name="field" frame="ui/field" type="sliced">
        <Align target={content} left={-20} right={-20} top={-20} bottom={106} />
      </Picture>
      <node name="content" ref={content} width={WIDTH}>
        <Layout type="column" spacingY={34} />
        <ScrollArea ref={scrollView} name="sc" width={WIDTH} height={HEIGHT}>
          <Layout type="column" />
          <Text ref={lbl_message} width={WIDTH} overflow="wrap" fontSize={27} lineHeight={43} color={0x2a2320} />
        </ScrollArea>
        <PushButton ref={btn_close} width={280} height={96} text="关闭" fontSize={46} label={lbl_closeBtnDesc} />
      </node>
      <node name="head">
        <Align target={content} top={-112} centerX={0} />
        <Title text="提示" label={lbl_title} width={430} fontSize={60} />
      </node>
      <node name="hint">
        <Align target={content} bottom={-100} centerX={0} />
        <TapHint />
      </node>
    </node>
  </node>,
);
