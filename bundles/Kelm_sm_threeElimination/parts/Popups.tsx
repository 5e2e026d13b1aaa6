import { Node, Picture, type Ref, ref } from "#engine";
import {
  FailUI_ThreeElimination,
  HintUI_ThreeElimination,
  SuccUI_ThreeElimination,
} from "../../../src/games/stoneChamber/popups";
import { Backdrop } from "../../Kelm_3_common/parts/Backdrop";
import { LeaveBoard } from "../../Kelm_3_common/parts/LeaveBoard";
import { PushButton } from "../../Kelm_3_common/parts/PushButton";
import { Rays } from "../../Kelm_3_common/parts/Rays";
import { Title } from "../../Kelm_3_common/parts/Title";

export function Hint({ ref: popup }: { ref: Ref<HintUI_ThreeElimination> }) {
  const [actNode, btn_no, btn_yes] = [ref(Node), ref(Node), ref(Node)];
  return (
    <node name="hintUI" active={false}>
      <HintUI_ThreeElimination ref={popup} {...{ actNode, btn_no, btn_yes }} />
      <LeaveBoard
        actNode={actNode}
        title="提 示"
        question="是否返回主页？"
        leave={{ name: "btn_yes", ref: btn_yes, text: "确 定" }}
        stay={{ name: "btn_no", ref: btn_no, text: "取 消" }}
      />
    </node>
  );
}

const Light = ({ ref: light }: { ref: Ref<Node> }) => (
  <Rays name="gunag" ref={light} y={120} radius={560} color={0xffe27a} opacity={150} />
);

export function Fail({ ref: popup }: { ref: Ref<FailUI_ThreeElimination> }) {
  const [actNode, gunag, btn_restart, btn_back] = [ref(Node), ref(Node), ref(Node), ref(Node)];
  return (
    <node name="failUI" active={false}>
      <FailUI_ThreeElimination ref={popup} {...{ actNode, gunag, btn_restart, btn_back }} />
      <Backdrop />
      <node name="actNode" ref={actNode}>
        <Light ref={gunag} />
        <Picture frame="chamber/pushStone" y={130} scale={1.1} />
        <Title y={-80} text="失 败" skin="blue" fontSize={72} />
        <PushButton
          name="btn_restart"
          ref={btn_restart}
          y={-250}
          width={360}
          height={120}
          text="再来一次"
          fontSize={52}
        />
        <PushButton name="btn_back" ref={btn_back} y={-392} width={260} height={96} text="返回主页" skin="paper" />
      </node>
    </node>
  );
}

export function Succ({ ref: popup }: { ref: Ref<SuccUI_ThreeElimination> }) {
  const [actNode, gunag, btn_restart, btn_next, btn_back] = [ref(Node), ref(Node), ref(Node), ref(Node), ref(Node)];
  return (
    <node name="succUI" active={false}>
      <SuccUI_ThreeElimination ref={popup} {...{ actNode, gunag, btn_restart, btn_next, btn_back }} />
      <Backdrop />
      <node name="actNode" ref={actNode}>
        <Light ref={gunag} />
        {[0, 1, 2, 3, 4].map((kind) => (
          <Picture
            frame={`chamber/gem_${kind}`}
            x={(kind - 2) * 104}
            y={150 - 22 * Math.abs(kind - 2)}
            angle={(2 - kind) * 9}
            scale={1.5}
          />
        ))}
        <Title y={-50} text="胜 利" fontSize={72} />
        <PushButton name="btn_next" ref={btn_next} y={-230} width={360} height={120} text="下 一 关" fontSize={56} />
        <PushButton
          name="btn_restart"
          ref={btn_restart}
          y={-230}
          width={360}
          height={120}
          text="再来一次"
          fontSize={52}
        />
        <PushButton name="btn_back" ref={btn_back} y={-372} width={260} height={96} text="返回主页" skin="paper" />
      </node>
    </node>
  );
}
