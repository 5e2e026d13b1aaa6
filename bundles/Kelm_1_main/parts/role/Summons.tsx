import { Label, Layout, Node, Picture, type Ref, ref, Shade, Text } from "#engine";
import { RedPointDesc_Kelm as Dot } from "../../../../src/data/Enums_Kelm";
import { SummonButtons } from "../../../../src/progression/equipment/SummonButtons";
import { PushButton } from "../../../Kelm_3_common/parts/PushButton";
import { RedDot } from "../../../Kelm_3_common/parts/RedDot";

const COUNTS = [10, 50, 100];
const SIZE = { width: 224, height: 112 };

/** Opens ten, fifty or a hundred boxes at once; `ten` stands for the first button. */
export function Summons({ ten }: { ten: Ref<Node> }) {
  const buttons = [ten, ref(Node), ref(Node)] as const;
  const shades = [ref(Shade), ref(Shade), ref(Shade)] as const;
  const [btn_10, btn_50, btn_100] = buttons;
  const lbl_free = ref(Node);
  const gold = ref(Node);
  const lbl_count = ref(Label);
  return (
    <node name="summons" y={80}>
      <SummonButtons {...{ btn_10, btn_50, btn_100, shades, lbl_free, gold, lbl_count }} />
      <Layout spacingX={7} />
      {buttons.map((button, i) => (
        <node name={`with_${COUNTS[i]}`} {...SIZE}>
          <Shade ref={shades[i]} />
          <PushButton
            name={`btn_${COUNTS[i]}`}
            ref={button}
            {...SIZE}
            text={`${COUNTS[i]}连开箱`}
            fontSize={42}
            lift={i === 0 ? 16 : 0}
          >
            {i === 0 && (
              <>
                <RedDot of={Dot.Btn_FreeTenSummon} x={102} y={48} />
                <node name="lbl_free" ref={lbl_free} y={-17}>
                  <Text text="每日免费1次" fontSize={24} color={0xfff0c8} />
                </node>
                <node name="gold" ref={gold} y={-17}>
                  <Picture frame="load/sf/item/10000" x={-34} width={32} height={32} />
                  <Text name="lbl_count" ref={lbl_count} x={-12} anchorX={0} fontSize={25} outline={4} />
                </node>
              </>
            )}
          </PushButton>
        </node>
      ))}
    </node>
  );
}
