import { BlockInput, Layout, Node, Picture, prefab, ref, Text } from "#engine";
import { Ani_ScaleForever } from "../../src/framework/widgets/Ani_ScaleForever";
import { FoxDateDia_Kelm } from "../../src/rewards/fox/FoxDateDia_Kelm";
import { Backdrop } from "../Kelm_3_common/parts/Backdrop";
import { Board } from "../Kelm_3_common/parts/Board";
import { FilmButton } from "../Kelm_3_common/parts/FilmButton";
import { RoundButton } from "../Kelm_3_common/parts/RoundButton";
import { TapHint } from "../Kelm_3_common/parts/TapHint";
import { Title } from "../Kelm_3_common/parts/Title";

const bg = ref(Node);
const actNode = ref(Node);
const RewardBoardNode = ref(Node);
const btn_video = ref(Node);
const btn_close = ref(Node);

export default prefab(
  <node name="dia_foxDate_newDaily">
    <FoxDateDia_Kelm {...{ bg, actNode, RewardBoardNode, btn_video, btn_close }} />
    <Backdrop ref={bg} light={220} />
    <node name="actNode" ref={actNode} y={-60}>
      <node name="fox" y={330}>
        <Ani_ScaleForever minScale={0.97} maxScale={1.03} duration={1} />
        <Picture frame="scenery/cloud" y={-80} scale={1.1} />
        <Picture frame="fox/fox" />
      </node>
      <Board width={592} height={470} y={-30}>
        <BlockInput />
        <Title y={226} text="九尾狐" />
        <Text y={116} text="你抓住了我！这些入场券归你了" fontSize={30} color={0x2a2320} />
        <node name="RewardBoardNode" ref={RewardBoardNode} y={14} height={118}>
          <Layout spacingX={36} />
        </node>
        <FilmButton name="btn_video" ref={btn_video} y={-138} width={330} height={116} text="收 下" fontSize={54} />
        <RoundButton ref={btn_close} x={280} y={220} />
      </Board>
      <TapHint y={-326} />
    </node>
  </node>,
);
