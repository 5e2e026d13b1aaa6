import { Label, Node, prefab, ref, Sprite, Text } from "#engine";
import { EF_EnemyDia_Kelm } from "../../../../../src/battle/effects/EF_EnemyDia_Kelm";

const text = ref(Label);
const bubble = ref(Node);

export default prefab(
  <node>
    <EF_EnemyDia_Kelm lbl={text} bg={bubble} />
    <node name="bg" ref={bubble} width={300} height={84}>
      <Sprite frame="load/prefab/ef/bubble" type="sliced" />
    </node>
    <Text name="lbl" ref={text} y={12} fontSize={29} color={0x2a2320} />
  </node>,
);
