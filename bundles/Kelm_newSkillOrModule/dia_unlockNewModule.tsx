import { Align, Label, Layout, Node, Picture, prefab, type Ref, ref, Sprite, Text } from "#engine";
import { UnlockCard } from "../../src/menu/unlocks/UnlockCard";
import { UnlockNewModuleDia_Kelm } from "../../src/menu/unlocks/UnlockNewModuleDia_Kelm";
import { Backdrop } from "../Kelm_3_common/parts/Backdrop";
import { Board } from "../Kelm_3_common/parts/Board";
import { Party } from "../Kelm_3_common/parts/Party";
import { TapHint } from "../Kelm_3_common/parts/TapHint";
import { Title } from "../Kelm_3_common/parts/Title";

const bg = ref(Node);
const actNode = ref(Node);
const board = ref(Node);
const second = ref(UnlockCard);
const parts = () => ({ icon: ref(Sprite), lbl_name: ref(Label), lbl_desc: ref(Label) });
const cards = [parts(), parts()] as const;

/** Widths of a card, and of the board for one and for two. */
const CARD = 300;
const BOARDS = [500, 664] as const;

interface Props {
  icon: Ref<Sprite>;
  lbl_name: Ref<Label>;
  lbl_desc: Ref<Label>;
}

const Card = ({ icon, lbl_name, lbl_desc }: Props) => (
  <>
    <Picture frame="ui/glow" y={50} width={460} height={420} color={0xffe27a} />
    <Picture name="icon" ref={icon} y={50} width={260} height={260} />
    <Text name="name" ref={lbl_name} y={-118} font="brush" fontSize={66} color={0x7c2a20} />
    {[-1, 1].map((side) => (
      <Picture frame="ui/rule" type="sliced" x={side * 70} y={-166} width={140} height={20} scaleX={side} />
    ))}
    <Text ref={lbl_desc} y={-208} width={CARD - 30} height={50} overflow="shrink" fontSize={30} color={0x2a2320} />
  </>
);

export default prefab(
  <node name="dia_unlockNewModule">
    <UnlockNewModuleDia_Kelm {...{ bg, actNode, board, second }} {...cards[0]} widths={BOARDS} />
    <Backdrop ref={bg} light={80}>
      <Party />
    </Backdrop>
    <node name="actNode" ref={actNode} y={80}>
      <Board ref={board} width={BOARDS[0]} height={560} isPlain isElastic />
      <node name="cards">
        <Layout />
        <node width={CARD}>
          <Card {...cards[0]} />
        </node>
        <node width={CARD}>
          <UnlockCard ref={second} {...cards[1]} />
          <Card {...cards[1]} />
        </node>
      </node>
      <Title text="新功能开启" y={280} width={570} fontSize={66} />
      <node name="unlocked" y={-258} angle={-14}>
        <Align target={board} right={54} />
        <Picture frame="ui/lock_open" scale={1.6} />
      </node>
      <TapHint text="点击屏幕继续" y={-354} />
    </node>
  </node>,
);
