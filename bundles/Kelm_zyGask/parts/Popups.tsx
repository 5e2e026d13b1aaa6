import { Label, Node, Picture, ProgressBar, type Ref, ref, Text } from "#engine";
import { PauseView_zyGask, ResultViewNew_zyGask, TipsView_zyGask } from "../../../src/games/bladeRunner/popups";
import { Backdrop } from "../../Kelm_3_common/parts/Backdrop";
import { Board } from "../../Kelm_3_common/parts/Board";
import { EndLight, WayHome, WayOn } from "../../Kelm_3_common/parts/GameEnd";
import { Gauge } from "../../Kelm_3_common/parts/Gauge";
import { LeaveBoard } from "../../Kelm_3_common/parts/LeaveBoard";
import { Party } from "../../Kelm_3_common/parts/Party";
import { PushButton } from "../../Kelm_3_common/parts/PushButton";
import { Title } from "../../Kelm_3_common/parts/Title";

export function Pause({ ref: popup }: { ref: Ref<PauseView_zyGask> }) {
  const [actNode, cancel, confirm] = [ref(Node), ref(Node), ref(Node)];
  return (
    <node name="pauseView" active={false}>
      <PauseView_zyGask ref={popup} {...{ actNode, cancel, confirm }} />
      <LeaveBoard
        actNode={actNode}
        question="是否退出游戏"
        leave={{ name: "confirm", ref: confirm }}
        stay={{ name: "cancel", ref: cancel }}
      />
    </node>
  );
}

export function Tips({ ref: popup }: { ref: Ref<TipsView_zyGask> }) {
  const [actNode, cancel] = [ref(Node), ref(Node)];
  return (
    <node name="tipsView" active={false}>
      <TipsView_zyGask ref={popup} {...{ actNode, cancel }} />
      <Backdrop />
      <node name="actNode" ref={actNode}>
        <Board width={580} height={400} />
        <Title y={200} text="提 示" fontSize={52} />
        <Picture frame="blades/sword_0" x={-46} y={84} angle={40} />
        <Picture frame="blades/sword_4" x={46} y={84} angle={-40} />
        <Text text="初始攻击：10 初始转速：3" y={-20} fontSize={36} color={0x4a2a12} />
        <PushButton name="confirmNode" ref={cancel} y={-118} width={260} height={100} text="知道了" />
      </node>
    </node>
  );
}

export function Result({ ref: popup }: { ref: Ref<ResultViewNew_zyGask> }) {
  const [actNode, gunag, win, lose] = [ref(Node), ref(Node), ref(Node), ref(Node)];
  const [joy, restart, backhome, BackHomeNode] = [ref(Node), ref(Node), ref(Node), ref(Node)];
  const [completenessLabel, TimeNode] = [ref(Label), ref(Label)];
  const jdt = ref(ProgressBar);
  return (
    <node name="resultView" active={false}>
      <ResultViewNew_zyGask
        ref={popup}
        {...{ actNode, gunag, joy, win, lose, restart, backhome, BackHomeNode, completenessLabel, TimeNode, jdt }}
      />
      <Backdrop />
      <node ref={joy}>
        <Party />
      </node>
      <node name="actNode" ref={actNode}>
        <EndLight ref={gunag} />
        <Picture frame="blades/hero" y={330} scale={0.9} />
        <Board width={600} height={380} y={30} />
        <node name="win" ref={win} y={218}>
          <Title text="胜利" fontSize={64} />
        </node>
        <node name="lose" ref={lose} y={218}>
          <Title text="失败" skin="blue" fontSize={64} />
        </node>
        <Text ref={completenessLabel} y={96} fontSize={42} color={0xc23b2c} />
        <Gauge ref={jdt} y={24} width={470} height={40} />
        <Text text="用时:" x={-10} y={-76} anchorX={1} fontSize={40} color={0x6a5338} />
        <Text ref={TimeNode} x={10} y={-76} anchorX={0} fontSize={48} color={0x2a2320} />
        <WayOn name="restart" ref={restart} text="再来一次" />
        <WayOn name="backhome" ref={backhome} text="回主页" />
        <WayHome name="BackHomeNode" ref={BackHomeNode} text="回主页" />
      </node>
    </node>
  );
}
