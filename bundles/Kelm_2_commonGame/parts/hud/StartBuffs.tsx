import { Button, Node, Picture, type Ref, ref, Sprite, Text } from "#engine";
import { PressLight } from "../../../../src/battle/hud/PressLight";
import { SelectSkillViewShowAni_Kelm } from "../../../../src/battle/hud/SelectSkillViewShowAni_Kelm";
import { StartBuffView_Kelm } from "../../../../src/battle/hud/StartBuffView_Kelm";
import { Backdrop } from "../../../Kelm_3_common/parts/Backdrop";
import { PushButton } from "../../../Kelm_3_common/parts/PushButton";
import { Title } from "../../../Kelm_3_common/parts/Title";
import { Medal } from "./Medal";

interface Gift {
  button: string;
  name: string;
  text: string;
  /** Smaller where a phrase would not fit into a line. */
  fontSize?: number;
  frame: string;
  halo: number;
  icon: string;
}

const gifts: readonly Gift[] = [
  {
    button: "btn_magnet",
    name: "吸星大法",
    text: "经验吸取范围\n增大50%",
    frame: "ui/card_passive",
    halo: 0x8fd0b4,
    icon: "load/hud/magnet",
  },
  {
    button: "btn_moveSpeed",
    name: "凌波微步",
    text: "移动速度\n增加20%",
    frame: "ui/card_weapon",
    halo: 0x8cc4ec,
    icon: "load/sf/item/101",
  },
  {
    button: "btn_revive",
    name: "金钟罩",
    text: "获得免死护盾,\n将要死亡时激发。\n恢复至满生命，\n冷却时间200秒",
    fontSize: 22,
    frame: "ui/card_super",
    halo: 0xffd36e,
    icon: "load/hud/bell",
  },
];
const CARD = { width: 228, height: 500 };

function GiftCard({ gift, index, ref: card }: { gift: Gift; index: number; ref: Ref<Node> }) {
  const light = ref(Sprite);
  return (
    <node name={gift.button} ref={card} x={(index - 1) * 233} y={-72} {...CARD}>
      <Button />
      <PressLight light={light} />
      <node name="actNode">
        <Picture name="bgLight" ref={light} frame="ui/glow" width={440} height={760} color={0xffe07a} opacity={0} />
        <Picture name="bg" frame={gift.frame} type="sliced" {...CARD} />
        <Text text={gift.name} y={220} font="brush" fontSize={38} color={0xfff8e4} outline={3} />
        <Medal y={102} color={gift.halo} />
        <Picture frame={gift.icon} y={102} />
        <Text text={gift.text} y={-56} fontSize={gift.fontSize ?? 24} lineHeight={34} color={0x2a2320} />
        <Picture name="take" frame="ui/btn_red" type="sliced" y={-196} width={164} height={84}>
          <Picture frame="ui/film" x={-42} y={6} />
          <Text
            text="领取"
            x={26}
            y={6}
            font="brush"
            fontSize={36}
            color={0xfff6df}
            outline={3}
            outlineColor={0x7c2a20}
          />
        </Picture>
      </node>
    </node>
  );
}

/** An old master offers a gift for the way. */
export function StartBuffs({ ref: view }: { ref: Ref<Node> }) {
  const btn_magnet = ref(Node);
  const btn_moveSpeed = ref(Node);
  const btn_revive = ref(Node);
  const btn_close = ref(Node);
  const hint = ref(Node);
  return (
    <node name="startBuffNode" ref={view} active={false} width={720} height={1280}>
      <StartBuffView_Kelm {...{ btn_magnet, btn_moveSpeed, btn_revive, btn_close }} />
      <SelectSkillViewShowAni_Kelm
        showNodeArr={[btn_magnet, btn_moveSpeed, btn_revive]}
        compShowNodeArr={[hint]}
        aniDuration={0.3}
        interval={0.12}
        delay={0.1}
        patience={0.35}
      />
      <Backdrop light={300} />
      <Picture name="master" frame="load/hud/master" y={252} anchorY={0} />
      <Title y={264} text="出山锦囊" width={520} />
      {[btn_magnet, btn_moveSpeed, btn_revive].map((card, i) => (
        <GiftCard ref={card} gift={gifts[i] as Gift} index={i} />
      ))}
      <node name="hint" ref={hint} y={-384}>
        <Text text="三选一，整场战斗有效" color={0xf6ead0} outline={3} />
      </node>
      <PushButton name="btn_close" ref={btn_close} y={-478} width={290} height={98} text="直接出发" skin="paper" />
    </node>
  );
}
