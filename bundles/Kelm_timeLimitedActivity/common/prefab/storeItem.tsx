import { Label, Node, Picture, prefab, ref, Sprite, Text } from "#engine";
import { StoreItem } from "../../../../src/activities/StoreItem";
import { PushButton } from "../../../Kelm_3_common/parts/PushButton";

const shelf = ref(Sprite);
const icon = ref(Sprite);
const coin = ref(Sprite);
const fragment = ref(Node);
const need = ref(Node);
const [lbl_count, rewardName, limited, lbl_need] = [ref(Label), ref(Label), ref(Label), ref(Label)];

export default prefab(
  <node name="storeItem" width={220} height={296}>
    <StoreItem {...{ shelf, icon, fragment, lbl_count, rewardName, limited, need, lbl_need, coin }} />
    <Picture ref={shelf} frame="ui/shelf_3" type="sliced" width={220} height={296} />
    <node name="rewardNode" y={62}>
      <Picture frame="ui/rays" width={180} height={180} opacity={90} />
      <Picture ref={icon} width={112} height={112} />
      <node ref={fragment} x={-52} y={38}>
        <Picture frame="ui/fragment" scale={0.72} />
      </node>
      <Text ref={lbl_count} x={88} y={-48} anchorX={1} fontSize={34} color={0xfff6df} outline={6} />
    </node>
    <node name="limited" x={46} y={124}>
      <Picture frame="ui/tag" type="sliced" width={112} height={40} />
      <Text ref={limited} y={1} fontSize={25} color={0xffe9ae} />
    </node>
    <Text ref={rewardName} name="rewardName" y={-30} fontSize={28} color={0xfff6df} outline={5} />
    <PushButton
      name="need"
      ref={need}
      label={lbl_need}
      y={-92}
      width={182}
      height={88}
      text=""
      fontSize={46}
      skin="gold"
      indent={24}
    >
      <Picture ref={coin} x={-38} y={8} width={58} height={58} />
    </PushButton>
  </node>,
);
