import { BlockInput, Node, prefab, ref } from "#engine";
import { BeginnerGiftDay } from "../../src/rewards/beginnerGift/BeginnerGiftDay";
import { BeginnerGiftDia_Kelm } from "../../src/rewards/beginnerGift/BeginnerGiftDia_Kelm";
import { Backdrop } from "../Kelm_3_common/parts/Backdrop";
import { Board } from "../Kelm_3_common/parts/Board";
import { RoundButton } from "../Kelm_3_common/parts/RoundButton";
import { Title } from "../Kelm_3_common/parts/Title";
import { Day } from "./parts/Day";

const bg = ref(Node);
const actNode = ref(Node);
const btn_close = ref(Node);
const days = Array.from({ length: 7 }, () => ref(BeginnerGiftDay));

export default prefab(
  <node name="dia_beginnerGift">
    <BeginnerGiftDia_Kelm {...{ bg, actNode, btn_close, days }} />
    <Backdrop ref={bg} light={380} />
    <node name="actNode" ref={actNode}>
      <Board width={664} height={1040} y={-24} isPlain>
        <BlockInput />
        {days.map((day, i) => (
          <Day name={`day_${i + 1}`} ref={day} y={386 - 136 * i} />
        ))}
      </Board>
      <Title y={504} text="开服礼包" />
      <RoundButton ref={btn_close} y={-596} />
    </node>
  </node>,
);
