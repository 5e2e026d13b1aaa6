import { Button, type Node, type Ref, Text } from "#engine";
import { Backdrop } from "../../Kelm_3_common/parts/Backdrop";
import { Board } from "../../Kelm_3_common/parts/Board";
import { TapHint } from "../../Kelm_3_common/parts/TapHint";
import { Title } from "../../Kelm_3_common/parts/Title";

const RULES = [
  "金猪受到攻击打出伤害后\n会掉落大量钱币，\n金猪速度会随着时间越来越快。",
  "进入后只有“金轮法王”这一招，\n捡起地上的飞刀，\n就能增加飞刀数量。",
  "地面随机掉落经验石，\n可升级获得特殊BUFF。",
];

interface Props {
  popup: Ref<Node>;
  popupBoard: Ref<Node>;
  /** A tap anywhere closes them. */
  btn_closePopup: Ref<Node>;
}

/** What to know before a hunt. */
export const Rules = ({ popup, popupBoard, btn_closePopup }: Props) => (
  <node name="popup" ref={popup} active={false} width={720} height={1280}>
    <Backdrop ref={btn_closePopup} opacity={216}>
      <Button />
    </Backdrop>
    <node name="panel" ref={popupBoard}>
      <Board width={620} height={560} />
      <Title text="规则" y={280} fontSize={56} />
      {RULES.map((text, i) => (
        <node y={146 - i * 150}>
          <Text text={`${i + 1}`} x={-256} y={2} font="brush" fontSize={52} color={0xc23b2c} />
          <Text
            {...{ text }}
            x={-216}
            anchorX={0}
            width={480}
            height={130}
            overflow="shrink"
            align="left"
            fontSize={30}
            color={0x4a2a12}
          />
        </node>
      ))}
      <TapHint y={-340} />
    </node>
  </node>
);
