import { Label, Node, Picture, prefab, ref, Sprite, Text } from "#engine";
import { Ani_RotateForever } from "../../src/framework/widgets/Ani_RotateForever";
import { UnlockNewSkillDia_Kelm } from "../../src/progression/techniques/UnlockNewSkillDia_Kelm";
import { Backdrop } from "../Kelm_3_common/parts/Backdrop";
import { Board } from "../Kelm_3_common/parts/Board";
import { Party } from "../Kelm_3_common/parts/Party";
import { PushButton } from "../Kelm_3_common/parts/PushButton";
import { Title } from "../Kelm_3_common/parts/Title";

const bg = ref(Node);
const actNode = ref(Node);
const icon = ref(Sprite);
const medal = ref(Sprite);
const lbl_name = ref(Label);
const lbl_desc = ref(Label);
const btn_close = ref(Node);

export default prefab(
  <node name="dia_unlockNewSkill">
    <UnlockNewSkillDia_Kelm {...{ bg, actNode, icon, medal, lbl_name, lbl_desc, btn_close }} />
    <Backdrop ref={bg} light={80}>
      <Party />
    </Backdrop>
    <node name="actNode" ref={actNode} y={50}>
      <Board width={552} height={690}>
        <Picture frame="ui/glow" y={96} width={520} height={480} color={0xffe27a} />
        <Picture ref={medal} frame="ui/disc" y={96} width={290} height={290} />
        <Picture frame="load/sf/medal_light" y={96} />
        <Picture frame="load/sf/medal_ring" y={96}>
          <Ani_RotateForever speed={6} />
        </Picture>
        <Picture name="icon" ref={icon} y={98} width={204} height={204} />
        <Text ref={lbl_name} y={-96} font="brush" fontSize={52} color={0x7c2a20} />
        <Text ref={lbl_desc} y={-160} width={470} height={80} overflow="shrink" fontSize={29} color={0x2a2320} />
        <PushButton name="btn_close" ref={btn_close} y={-258} width={300} height={118} text="确 定" fontSize={54} />
        <Title y={344} text="习得新功法" width={590} fontSize={70} />
      </Board>
    </node>
  </node>,
);
