import { Label, Node, Picture, ref, Skeleton, Sprite, scene, Text } from "#engine";
import { Ani_ScaleForever } from "../../src/framework/widgets/Ani_ScaleForever";
import { LC_Main_Kelm } from "../../src/menu/LC_Main_Kelm";
import { NextStage } from "../../src/menu/NextStage";
import { GameScene } from "../Kelm_3_common/parts/GameScene";
import { PushButton } from "../Kelm_3_common/parts/PushButton";
import { Title } from "../Kelm_3_common/parts/Title";
import { PrivacyButton } from "./parts/PrivacyButton";

const btn_startGame = ref(Node);
const lbl_chapter = ref(Label);
const lbl_stage = ref(Label);
const icon = ref(Sprite);

export default scene(
  <GameScene name="Kelm_main">
    <LC_Main_Kelm />
    <NextStage {...{ btn_startGame, lbl_chapter, lbl_stage, icon }} />
    <Picture name="mountains" frame="scenery/day" />
    <Picture name="chapter_icon" ref={icon} y={110} width={480} height={480} />
    <Picture name="gate" frame="load/sf/chapter/gate" y={110} />
    <Title y={436} text="第 1 章" label={lbl_chapter} width={460} />
    <node name="hero" y={-230} scale={1.15}>
      <Picture frame="ui/glow" width={270} height={70} color={0x2a2320} opacity={170} />
      <Skeleton figure="load/playerSkin/000/jiumozhi" />
    </node>
    <Picture name="stage" frame="ui/plate" type="sliced" y={-292} width={150} height={62}>
      <Text ref={lbl_stage} fontSize={34} color={0xffe9b8} />
    </Picture>
    <node name="start" y={-440}>
      <Ani_ScaleForever minScale={0.97} maxScale={1.03} />
      <PushButton name="btn_startGame" ref={btn_startGame} width={400} height={138} text="开始闯荡" fontSize={64} />
    </node>
    <PrivacyButton x={-270} y={-600} />
  </GameScene>,
);
