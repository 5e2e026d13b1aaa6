import { Align, Camera, Label, Node, Picture, ProgressBar, ref, SafeArea, scene, Text } from "#engine";
import { Broad } from "../../src/framework/widgets/Broad";
import { BlackBoard_TF2_Kelm_Moreplay as BlackBoard } from "../../src/games/wallDefence/BlackBoard_TF2_Kelm_Moreplay";
import { DamageFloatTextMag_TF_Kelm_MorePlay as Numbers } from "../../src/games/wallDefence/DamageFloatTextMag_TF_Kelm_MorePlay";
import { EnemyManager_TF2_Kelm_MorePlay as Enemies } from "../../src/games/wallDefence/EnemyManager_TF2_Kelm_MorePlay";
import { GamePauseBtn_TF2_Kelm_MorePlay as PauseBtn } from "../../src/games/wallDefence/GamePauseBtn_TF2_Kelm_MorePlay";
import {
  BELOW,
  GamingDataNode_TF2_Kelm_MorePlay as Field,
} from "../../src/games/wallDefence/GamingDataNode_TF2_Kelm_MorePlay";
import { GamingUI_TF2_Kelm_Play_MorePlay as Steering } from "../../src/games/wallDefence/GamingUI_TF2_Kelm_Play_MorePlay";
import { Impacts } from "../../src/games/wallDefence/Impacts";
import { LC_TF2_Kelm_Moreplay } from "../../src/games/wallDefence/LC_TF2_Kelm_Moreplay";
import { PlayerHpBar_BP_Kelm_MorePlay as WallHealth } from "../../src/games/wallDefence/PlayerHpBar_BP_Kelm_MorePlay";
import { WaveLabel_TF2_Kelm_MorePlay as WaveLabel } from "../../src/games/wallDefence/WaveLabel_TF2_Kelm_MorePlay";
import { GameScene } from "../Kelm_3_common/parts/GameScene";
import { Gauge } from "../Kelm_3_common/parts/Gauge";
import { RoundButton } from "../Kelm_3_common/parts/RoundButton";
import { Guard, Pause, Result, smoke, spark, Torch } from "./parts/siege";

const root = ref(LC_TF2_Kelm_Moreplay);
const [gameNode, ground, mapNode, gameObjNode] = [ref(Node), ref(Node), ref(Node), ref(Node)];
const [enemyBulletNode_middle, enemyBulletNode_high, hpBarNode] = [ref(Node), ref(Node), ref(Node)];
const gameCamera = ref(Camera);
const [player, arrows] = [ref(Node), ref(Node)];
const board = ref(BlackBoard);
const [gamingUI, pauseUI, resultUI] = [ref(Node), ref(Node), ref(Node)];
const [fill, fill_shield] = [ref(ProgressBar), ref(ProgressBar)];
const [lbl, lbl_shield, dunpai] = [ref(Label), ref(Label), ref(Node)];

/** Upper edge of the wall. */
const WALL = 213;

/** One wall, one great bow, and doors of which only one can be taken. */
export default scene(
  <GameScene name="Kelm_game_TF2_forMorePlay">
    <node name="managers">
      <Field {...{ gameObjNode, enemyBulletNode_middle, enemyBulletNode_high, gameCamera }} />
      <Enemies />
      <LC_TF2_Kelm_Moreplay ref={root} {...{ mapNode, gameNode, gamingUI, hpBarNode, board }} />
    </node>
    <node name="gameNode" ref={gameNode}>
      <node name="gameCamera">
        <Camera ref={gameCamera} subject={gameNode} />
      </node>
      <node name="ground" ref={ground}>
        <Picture frame="siege/land" anchorY={0} y={-BELOW}>
          <Broad />
        </Picture>
        <Picture frame="siege/road" anchorY={0} y={-BELOW} />
        <node name="mapNode" ref={mapNode} />
        <node name="gameObjNode" ref={gameObjNode}>
          <node name="impacts">
            <Impacts {...{ spark, smoke, ground }} />
          </node>
          <Picture name="wall" frame="siege/wall" type="tiled" y={WALL} anchorY={1} width={2496} height={320} />
          <Torch x={-316} y={WALL + 16} />
          <Torch x={316} y={WALL + 16} />
          <Guard ref={player} board={board} arrows={arrows} y={132} />
        </node>
        <node name="enemyBulletNode_middle" ref={enemyBulletNode_middle} />
        <node name="enemyBulletNode_high" ref={enemyBulletNode_high} />
        <node name="hpBarNode" ref={hpBarNode} />
        <node name="UIFloatTextNode">
          <Numbers />
        </node>
      </node>
    </node>
    <node name="gamingUI" ref={gamingUI}>
      <node name="steering" width={2400} height={1680}>
        <Steering {...{ pauseUI, resultUI, player, arrows }} />
      </node>
      <node name="safe">
        <SafeArea />
        <node name="wave" height={64}>
          <Align top={20} />
          <Picture frame="ui/tag" type="sliced" width={230} height={64} />
          <Text name="lbl_wave" text="第1波" y={2} font="brush" fontSize={46} color={0xffe9ae}>
            <WaveLabel />
          </Text>
        </node>
        <RoundButton name="btn_pause" frame="ui/pause">
          <Align right={10} top={8} />
          <PauseBtn />
        </RoundButton>
        <node name="hpBar" height={50}>
          <Align bottom={58} />
          <WallHealth {...{ fill, lbl, dunpai, fill_shield, lbl_shield }} />
          <Gauge ref={fill} width={520} height={50} skin="jade" progress={1} />
          <Text name="lbl" ref={lbl} y={1} fontSize={36} color={0xffffff} outline={6} />
          <node name="dunpai" ref={dunpai} y={44}>
            <Gauge ref={fill_shield} width={520} height={30} skin="blue" />
            <Text name="lbl_shield" ref={lbl_shield} y={1} fontSize={24} color={0xffffff} outline={5} />
          </node>
        </node>
      </node>
    </node>
    <Pause ref={pauseUI} />
    <Result ref={resultUI} root={root} />
  </GameScene>,
);
