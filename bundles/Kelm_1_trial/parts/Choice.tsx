import { Button, Label, Layout, Node, type NodeProps, Particles, Picture, type Ref, ref, Sprite, Text } from "#engine";
import { PressLight } from "../../../src/battle/hud/PressLight";
import { SelectSkillViewTrialBP_Kelm } from "../../../src/trial/choice/SelectSkillViewTrialBP_Kelm";
import { TrialCard } from "../../../src/trial/choice/TrialCard";
import { Backdrop } from "../../Kelm_3_common/parts/Backdrop";
import { FilmButton } from "../../Kelm_3_common/parts/FilmButton";
import { PushButton } from "../../Kelm_3_common/parts/PushButton";
import { Title } from "../../Kelm_3_common/parts/Title";

const CARD = { width: 212, height: 404 };
const FRAMES = ["ui/card_passive", "ui/card_weapon", "ui/card_super", "ui/card_drop"];

function Card({ card, ...place }: Omit<NodeProps, "ref"> & { card: Ref<TrialCard> }) {
  const light = ref(Sprite);
  const lights = [ref(Sprite), ref(Sprite)] as const;
  const bg = ref(Sprite);
  const IconK = ref(Sprite);
  const icon = ref(Sprite);
  const lbl_name = ref(Label);
  const lbl_desc = ref(Label);
  const lbl_gain = ref(Label);
  const carried = ref(Node);
  const shipin = ref(Node);
  const btn_video = ref(Node);
  return (
    <node {...place} {...CARD}>
      <TrialCard
        ref={card}
        sfArr_skillBtn={FRAMES}
        {...{ bg, lights, IconK, icon, lbl_name, lbl_desc, lbl_gain, carried, shipin, btn_video }}
      />
      <Button />
      <PressLight light={light} />
      <Picture ref={lights[0]} frame="ui/glow" width={380} height={560} opacity={150} />
      <Picture name="bgLight" ref={light} frame="ui/glow" width={420} height={620} color={0xffe07a} opacity={0} />
      <node name="actNode">
        <Picture name="bg" ref={bg} frame={FRAMES[0]} type="sliced" {...CARD} />
        <Text name="lbl_name" ref={lbl_name} y={172} font="brush" fontSize={38} color={0xfff8e4} outline={3} />
        <Picture ref={lights[1]} frame="ui/rays" y={46} width={196} height={196} opacity={235} />
        <Picture name="IconK" ref={IconK} y={46} scale={1.2} />
        <Picture name="icon" ref={icon} y={52} width={112} height={112} />
        <node name="carried" ref={carried} x={62} y={-10}>
          <Picture frame="ui/check" scale={1.1} />
        </node>
        <Text
          name="lbl_desc"
          ref={lbl_desc}
          y={-76}
          width={174}
          height={84}
          fontSize={26}
          lineHeight={30}
          overflow="shrink"
          color={0x2a2320}
        />
        <Text name="lbl_gain" ref={lbl_gain} y={-142} fontSize={44} color={0xc23b2c} />
        <node name="shipin" ref={shipin} x={-78} y={112}>
          <Picture frame="ui/film" />
        </node>
      </node>
      <FilmButton name="btn_video" ref={btn_video} y={-256} width={212} height={88} text="多选一个" fontSize={30} />
    </node>
  );
}

/** They rise with the light. */
const Sparks = () => (
  <Particles
    frame="ui/spark"
    capacity={24}
    rate={9}
    life={2}
    areaWidth={240}
    areaHeight={30}
    direction={90}
    directionSpread={40}
    speed={120}
    speedSpread={60}
    scaleSpread={0.4}
    startColor={0xfff6c8}
    endColor={0xffe27a}
    endOpacity={0}
  />
);

/** The pack gives one of three; for a film it gives them all. */
export function Choice() {
  const cards = [ref(TrialCard), ref(TrialCard), ref(TrialCard)] as const;
  const pack = ref(Node);
  const btn_refresh = ref(Node);
  const btn_videoSelectAll = ref(Node);
  const btn_close = ref(Node);
  const lbl_tips = ref(Node);
  const lbl_before = ref(Label);
  const lbl_after = ref(Label);
  return (
    <node name="selectSkill" width={720} height={1280}>
      <SelectSkillViewTrialBP_Kelm
        selectSkillBtnArr={cards}
        {...{ pack, btn_refresh, btn_videoSelectAll, btn_close, lbl_tips, lbl_before, lbl_after }}
      />
      <Backdrop opacity={196} light={120} />
      <node name="giving" ref={pack} y={-74}>
        <Picture frame="bp/giving" />
        <node y={60}>
          <Sparks />
        </node>
      </node>
      <Title y={478} text="功力大进" />
      <node name="levels" y={386}>
        <Text ref={lbl_before} x={-30} anchorX={1} fontSize={38} color={0xffe7a0} outline={5} />
        <Text text="→" fontSize={38} color={0xffe7a0} outline={5} />
        <Text ref={lbl_after} x={30} anchorX={0} fontSize={38} color={0xffe7a0} outline={5} />
      </node>
      <Card name="btn_1" card={cards[0]} x={-226} y={124} />
      <Card name="btn_2" card={cards[1]} x={0} y={140} />
      <Card name="btn_3" card={cards[2]} x={226} y={124} />
      <node name="lbl_tips" ref={lbl_tips} y={-392}>
        <Text text="从上方学一个能力进行加强" fontSize={28} color={0xfff3d0} outline={4} />
      </node>
      <node name="buttons" y={-486}>
        <Layout spacingX={36} />
        <FilmButton
          name="btn_refresh"
          ref={btn_refresh}
          width={296}
          height={112}
          text="换一组"
          skin="paper"
          fontSize={44}
        />
        <FilmButton
          name="btn_videoSelectAll"
          ref={btn_videoSelectAll}
          width={296}
          height={112}
          text="我全要"
          skin="gold"
          fontSize={44}
        />
      </node>
      <PushButton name="btn_close" ref={btn_close} y={-486} width={330} height={116} text="返回游戏" fontSize={50} />
    </node>
  );
}
