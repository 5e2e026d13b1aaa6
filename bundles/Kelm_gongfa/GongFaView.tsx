import { Align, Layout, Mask, Node, Picture, prefab, ref, ScrollView } from "#engine";
import { MainUIScrollView_Kelm } from "../../src/menu/widgets/MainUIScrollView_Kelm";
import { ParticleNode_Kelm } from "../../src/menu/widgets/ParticleNode_Kelm";
import { TipsNode_Kelm } from "../../src/menu/widgets/TipsNode_Kelm";
import { GongFaView_Kelm } from "../../src/progression/techniques/GongFaView_Kelm";
import { Heading } from "../Kelm_3_common/parts/Heading";
import pre_gongfa from "./prefab/item_gongfa";

const targetNode = ref(Node);
const sc = ref(ScrollView);
const content = ref(Node);
const layout_skill_unlock = ref(Node);
const layout_skill_lock = ref(Node);
const lockedPart = ref(Node);

const BOARD = 704;
const CARDS = 654;

const Cards = ({ ref: cards }: { ref: typeof layout_skill_unlock }) => (
  <node ref={cards} width={CARDS}>
    <Layout type="grid" spacingX={12} spacingY={8} />
  </node>
);

export default prefab(
  <node name="GongFaView" ref={targetNode} width={720} height={1060}>
    <GongFaView_Kelm
      {...{ pre_gongfa, layout_skill_unlock, layout_skill_lock, lockedPart }}
      sfArr_bg={[0, 1, 2, 3, 4, 5].map((quality) => `ui/shelf_${quality}`)}
    />
    <node name="board" width={BOARD}>
      <Align top={8} bottom={-40} centerX={0} />
      <Picture frame="ui/board_plain" type="sliced" width={BOARD}>
        <Align top={0} bottom={0} />
      </Picture>
      <Picture frame="ui/grain" type="tiled" width={BOARD - 40} opacity={80}>
        <Align top={20} bottom={20} />
      </Picture>
    </node>
    <node name="sc" width={BOARD - 36}>
      <Align top={26} bottom={0} centerX={0} />
      <ScrollView ref={sc} content={content} />
      <MainUIScrollView_Kelm {...{ sc, targetNode }} />
      <node name="mask">
        <Align left={0} right={0} top={0} bottom={0} />
        <Mask />
        <node name="layout" ref={content} width={CARDS} anchorY={1}>
          <Layout type="column" spacingY={10} paddingTop={8} paddingBottom={24} />
          <Heading text="使用中" width={600} height={56}>
            <ParticleNode_Kelm />
          </Heading>
          <Cards ref={layout_skill_unlock} />
          <node name="locked" ref={lockedPart} width={CARDS}>
            <Layout type="column" spacingY={10} />
            <Heading text="未解锁" width={600} height={56}>
              <TipsNode_Kelm />
            </Heading>
            <Cards ref={layout_skill_lock} />
          </node>
        </node>
      </node>
    </node>
  </node>,
);
