import { BlockInput, Label, Layout, Node, Picture, ProgressBar, prefab, ref, Sprite, Text } from "#engine";
import { Ani_ScaleForever } from "../../src/framework/widgets/Ani_ScaleForever";
import { WeapomSignItem_Kelm } from "../../src/rewards/weaponSign/WeapomSignItem_Kelm";
import { WeaponSignDia_Kelm } from "../../src/rewards/weaponSign/WeaponSignDia_Kelm";
import { Backdrop } from "../Kelm_3_common/parts/Backdrop";
import { Board } from "../Kelm_3_common/parts/Board";
import { RoundButton } from "../Kelm_3_common/parts/RoundButton";
import { Title } from "../Kelm_3_common/parts/Title";
import { Day } from "./parts/Day";

const bg = ref(Node);
const actNode = ref(Node);
const btn_close = ref(Node);
const lbl_tips = ref(Label);
const progress = ref(ProgressBar);
const bar = ref(Sprite);
const lbl_progress = ref(Label);
const progressNode = ref(Node);
const days = Array.from({ length: 7 }, () => ref(WeapomSignItem_Kelm));

const BAR = 300;

export default prefab(
  <node name="dia_weaponSign">
    <WeaponSignDia_Kelm {...{ bg, actNode, btn_close, lbl_tips, progress, lbl_progress, progressNode, days }} />
    <Backdrop ref={bg} light={420} lightColor={0xb9a6ff} />
    <node name="actNode" ref={actNode}>
      <Board width={664} height={1030} y={-30} isPlain>
        <BlockInput />
        <node name="weapon" x={-216} y={382}>
          <Picture frame="ui/glow" width={300} height={280} color={0x8f6ad0} />
          <node>
            <Ani_ScaleForever minScale={0.96} maxScale={1.04} duration={1} />
            <Picture frame="load/sf/item/218" width={136} height={136} />
          </node>
        </node>
        <node x={66} y={382}>
          <Layout type="column" spacingY={10} />
          <Text ref={lbl_tips} fontSize={32} color={0x4a2f22} />
          <node name="progressNode" ref={progressNode} height={34}>
            <Picture frame="ui/bar" type="sliced" width={BAR + 8} height={34} />
            <ProgressBar ref={progress} bar={bar} fullWidth={BAR} />
            <Picture ref={bar} frame="ui/bar_blue" type="sliced" x={-BAR / 2} anchorX={0} width={BAR} height={24} />
            <Text ref={lbl_progress} y={1} fontSize={26} color={0xfff6df} outline={4} />
          </node>
        </node>
        {days.map((day, i) => (
          <Day name={`day_${i + 1}`} ref={day} y={268 - 116 * i} />
        ))}
      </Board>
      <Title y={496} text="九渊白骨掌" fontSize={62} />
      <RoundButton ref={btn_close} y={-596} />
    </node>
  </node>,
);
