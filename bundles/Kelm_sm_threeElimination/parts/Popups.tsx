import { Node, Picture, type Ref, ref, Text } from "#engine";
import {
  FailUI_ThreeElimination,
  HintUI_ThreeElimination,
  SuccUI_ThreeElimination,
} from "../../../src/games/stoneChamber/popups";
import { Backdrop } from "../../Kelm_3_common/parts/Backdrop";
import { EndLight, WayHome, WayOn } from "../../Kelm_3_common/parts/GameEnd";
import { LeaveBoard } from "../../Kelm_3_common/parts/LeaveBoard";
import { Party } from "../../Kelm_3_common/parts/Party";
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

export function Fail({ ref: popup }: { ref: Ref<FailUI_ThreeElimination> }) {
  const [actNode, gunag, btn_restart, btn_back] = [ref(Node), ref(Node), ref(Node), ref(Node)];
  return (
    <node name="failUI" active={false}>
      <FailUI_ThreeElimination ref={popup} {...{ actNode, gunag, btn_restart, btn_back }} />
      <Backdrop />
      <node name="actNode" ref={actNode}>
        <EndLight ref={gunag} isLost />
        <Picture frame="chamber/pushStone" y={150} scale={1.1} />
        <Title y={-60} text="失 败" skin="blue" fontSize={72} />
        <Text text="守卫被挤出了密室" y={-154} fontSize={34} color={0xfff1c4} outline={5} />
        <WayOn name="btn_restart" ref={btn_restart} text="再来一次" />
        <WayHome name="btn_back" ref={btn_back} text="返回主页" />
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
      <Party />
      <node name="actNode" ref={actNode}>
        <EndLight ref={gunag} />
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
        <WayOn name="btn_next" ref={btn_next} text="下 一 关" />
        <WayOn name="btn_restart" ref={btn_restart} text="再来一次" />
        <WayHome name="btn_back" ref={btn_back} text="返回主页" />
      </node>
    </node>
  );
}
