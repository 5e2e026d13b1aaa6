import { Align, BlockInput, Layout, Mask, Node, prefab, ref, ScrollView } from "#engine";
import { FunctionPreviewDia_Kelm } from "../../src/menu/preview/FunctionPreviewDia_Kelm";
import { Backdrop } from "../Kelm_3_common/parts/Backdrop";
import { Board } from "../Kelm_3_common/parts/Board";
import { RoundButton } from "../Kelm_3_common/parts/RoundButton";
import { TapHint } from "../Kelm_3_common/parts/TapHint";
import { Title } from "../Kelm_3_common/parts/Title";
import functionPreviewPrefab from "./parts/entry";

const bg = ref(Node);
const actNode = ref(Node);
const closeBtn = ref(Node);
const contentNode = ref(Node);

/** What the player's way will still open. */
export default prefab(
  <node name="dia_preview">
    <FunctionPreviewDia_Kelm {...{ bg, actNode, closeBtn, contentNode, functionPreviewPrefab }} />
    <Backdrop ref={bg} light={300} />
    <node name="actNode" ref={actNode}>
      <Board width={652} height={860}>
        <BlockInput />
        <node name="sc" y={-22} width={600} height={760}>
          <ScrollView content={contentNode} />
          <node name="mask">
            <Align left={0} right={0} top={0} bottom={0} />
            <Mask />
            <node name="content" ref={contentNode} width={600} anchorY={1} y={380}>
              <Layout type="column" spacingY={8} paddingTop={6} paddingBottom={10} />
            </node>
          </node>
        </node>
        <Title y={424} text="预 览" />
        <RoundButton ref={closeBtn} x={306} y={400} />
      </Board>
      <TapHint y={-490} />
    </node>
  </node>,
);
