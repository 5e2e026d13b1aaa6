import { ClipPlayer, Label, Node, Picture, prefab, ref, Sprite, Text } from "#engine";
import { WidgetToCanvas } from "../../src/framework/widgets/WidgetToCanvas";
import { ItemDetailInfoDia_Kelm } from "../../src/menu/rewards/ItemDetailInfoDia_Kelm";
import { ItemShine } from "../Kelm_3_common/parts/ItemShine";

const bg = ref(Node);
const actNode = ref(Node);
const equipmentDetail = ref(Node);
const lbl_name = ref(Label);
const lbl_desc = ref(Label);
const sprite_bg = ref(Sprite);
const sprite_icon = ref(Sprite);
const shine = ref(ClipPlayer);
const grounds = [ref(Node), ref(Node), ref(Node), ref(Node)];

const WIDTH = 456;
const HEIGHT = 200;

export default prefab(
  <node name="dia_itemDetailInfo">
    <ItemDetailInfoDia_Kelm
      {...{ bg, actNode, equipmentDetail, lbl_name, lbl_desc, sprite_bg, sprite_icon, shine, grounds }}
    />
    <node name="bg" ref={bg}>
      <WidgetToCanvas />
    </node>
    <node name="equipmentDetail" ref={equipmentDetail} width={WIDTH} height={HEIGHT}>
      <node name="actNode" ref={actNode}>
        <node name="bg">
          {grounds.map((ground, i) => (
            <node ref={ground}>
              <Picture frame={`ui/tip_${i + 2}`} type="sliced" width={WIDTH} height={HEIGHT} />
            </node>
          ))}
        </node>
        <node name="item" x={-142} y={5}>
          <ItemShine ref={shine} />
          <Picture name="sprite_bg" ref={sprite_bg} width={112} height={112} />
          <Picture name="sprite_icon" ref={sprite_icon} y={4} width={80} height={80} />
        </node>
        <Text
          name="lbl_name"
          ref={lbl_name}
          x={-66}
          y={54}
          width={260}
          height={44}
          anchorX={0}
          align="left"
          overflow="shrink"
          fontSize={34}
          outline={5}
        />
        <Text
          name="lbl_desc"
          ref={lbl_desc}
          x={-66}
          y={-20}
          width={260}
          height={92}
          anchorX={0}
          align="left"
          overflow="shrink"
          fontSize={24}
          lineHeight={33}
          color={0xf3e6cb}
        />
      </node>
    </node>
  </node>,
);
