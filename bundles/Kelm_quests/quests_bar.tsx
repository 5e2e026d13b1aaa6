import { Label, Node, Picture, prefab, ref, Sprite, Text } from "#engine";
import { RewardItem } from "../../src/framework/items/RewardItem";
import { QuestsBar } from "../../src/rewards/quests/QuestsBar";
import { Item } from "../Kelm_3_common/parts/Item";
import { PushButton } from "../Kelm_3_common/parts/PushButton";

const LENGTH = 250;
const EDGE = 8;

const sheet = ref(Node);
const light = ref(Node);
const paper = ref(Sprite);
const contents = ref(Node);
const item = ref(RewardItem);
const info = ref(Label);
const bar = ref(Sprite);
const lbl_progress = ref(Label);
const lbl_active = ref(Label);
const btn_get = ref(Node);
const btn_go = ref(Node);
const got = ref(Node);

export default prefab(
  <node width={660} height={126}>
    <QuestsBar
      {...{ sheet, light, paper, contents, item, info, bar, lbl_progress, lbl_active, btn_get, btn_go, got }}
      papers={["wall/slip", "wall/slip_done", "wall/slip_got"]}
      bars={["ui/bar_blue", "ui/bar_gold", "ui/bar_gold"]}
      length={LENGTH - EDGE}
      least={28}
    />
    <node name="sheet" ref={sheet}>
      <node name="light" ref={light}>
        <Picture frame="ui/glow" width={800} height={230} color={0xffd76a} opacity={150} />
      </node>
      <Picture ref={paper} name="paper" frame="wall/slip" type="sliced" width={648} height={118} />
      <node name="contents" ref={contents}>
        <Item ref={item} name="item" size={92} isCalm x={-262} y={3} />
        <Text
          ref={info}
          name="info"
          x={-204}
          y={25}
          width={350}
          height={44}
          anchorX={0}
          overflow="shrink"
          align="left"
          fontSize={30}
          color={0x2a2320}
        />
        <node name="progress" x={-204} y={-22}>
          <Picture frame="ui/bar" type="sliced" anchorX={0} width={LENGTH} height={32} />
          <Picture ref={bar} name="sprite" frame="ui/bar_blue" type="sliced" x={EDGE / 2} anchorX={0} height={24} />
          <Text ref={lbl_progress} name="lbl" x={LENGTH / 2} fontSize={25} color={0xfff6df} outline={4} />
        </node>
        <node name="active" x={92} y={-22}>
          <Picture frame="load/sf/item/10004" x={-20} width={40} height={40} />
          <Text ref={lbl_active} name="num" x={4} anchorX={0} fontSize={28} color={0xa85a10} />
        </node>
      </node>
      <PushButton name="get" ref={btn_get} x={232} y={-2} width={150} height={86} text="领 取" fontSize={42} />
      <PushButton
        name="go"
        ref={btn_go}
        x={232}
        y={-2}
        width={150}
        height={86}
        text="前 往"
        fontSize={40}
        skin="paper"
      />
      <node name="got" ref={got} x={232} y={2} angle={9}>
        <Picture frame="wall/received" />
        <Text text="已领取" font="brush" fontSize={36} color={0xc0341f} />
      </node>
      <Picture frame="wall/nail" x={-304} y={44} />
      <Picture frame="wall/nail" x={304} y={44} />
    </node>
  </node>,
);
