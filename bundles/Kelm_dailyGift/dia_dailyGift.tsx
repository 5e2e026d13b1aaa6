import { BlockInput, Label, Node, Picture, prefab, ref, Text } from "#engine";
import { Ani_ScaleForever } from "../../src/framework/widgets/Ani_ScaleForever";
import { DailyGiftDia_Kelm } from "../../src/rewards/keys/DailyGiftDia_Kelm";
import { Backdrop } from "../Kelm_3_common/parts/Backdrop";
import { FilmButton } from "../Kelm_3_common/parts/FilmButton";
import { PushButton } from "../Kelm_3_common/parts/PushButton";
import { TapHint } from "../Kelm_3_common/parts/TapHint";
import { Title } from "../Kelm_3_common/parts/Title";
import { KeyChest } from "./parts/KeyChest";

const bg = ref(Node);
const actNode = ref(Node);
const btn_free = ref(Node);
const btn_video = ref(Node);
const lbl_count = ref(Label);

const BUTTON = { y: -286, width: 380, height: 130, text: "领 取", fontSize: 62 };

export default prefab(
  <node name="dia_dailyGift">
    <DailyGiftDia_Kelm {...{ bg, actNode, btn_free, btn_video, lbl_count }} />
    <Backdrop ref={bg} light={60} />
    <node name="actNode" ref={actNode}>
      <Title y={380} text="钥匙宝箱" fontSize={72} />
      <node name="chest" y={20}>
        <Ani_ScaleForever minScale={0.98} maxScale={1.02} duration={0.9} />
        <KeyChest />
      </node>
      <node name="count" y={-144}>
        <Picture frame="ui/plate" type="sliced" width={250} height={84}>
          <BlockInput />
        </Picture>
        <Picture frame="load/sf/item/10001" x={-62} width={80} height={80} />
        <Text ref={lbl_count} x={40} fontSize={52} color={0xffe08a} />
      </node>
      <PushButton name="btn_free" ref={btn_free} {...BUTTON}>
        <node x={150} y={58}>
          <Picture frame="ui/tag" type="sliced" width={104} height={50} />
          <Text text="免费" y={1} fontSize={28} color={0x9df0a8} />
        </node>
      </PushButton>
      <FilmButton name="btn_video" ref={btn_video} {...BUTTON} />
      <TapHint y={-420} />
    </node>
  </node>,
);
