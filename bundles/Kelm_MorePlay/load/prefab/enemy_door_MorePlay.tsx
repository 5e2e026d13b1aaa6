import { BoxCollider, Label, Node, Picture, prefab, ref, Text } from "#engine";
import { Config_Kelm as Config } from "../../../../src/data/Config_Kelm";
import { Door_TF2_Kelm_MorePlay } from "../../../../src/games/wallDefence/Door_TF2_Kelm_MorePlay";

const [actNode, type_sprite, lbl_desc] = [ref(Node), ref(Node), ref(Label)];

/** The middle of the door over the point at which it meets the wall. */
const MIDDLE = 85;

/** One of the two doors that come between the waves. */
export default prefab(
  <node name="enemy_door_MorePlay" group={Config.STR_NodeGroup_Enemy} width={310} height={170}>
    <Door_TF2_Kelm_MorePlay {...{ actNode, type_sprite, lbl_desc }} />
    <BoxCollider width={304} height={170} offsetY={MIDDLE} />
    <node name="actNode" ref={actNode} y={MIDDLE}>
      <node name="type_sprite" ref={type_sprite}>
        <Picture name="good" frame="siege/door_good" />
        <Picture name="bad" frame="siege/door_bad" />
      </node>
      <Text
        name="lbl_desc"
        ref={lbl_desc}
        y={-16}
        width={204}
        height={72}
        overflow="shrink"
        fontSize={54}
        color={0xffffff}
        outline={7}
      />
    </node>
  </node>,
);
