import { Label, Node, Picture, prefab, ref, Sprite, Text } from "#engine";
import { LevelRow } from "../../../src/journey/LevelRow";

const ground = ref(Sprite);
const grade = ref(Label);
const dec = ref(Label);
const lock = ref(Node);

/** What a level of the Great Sage brings. */
export const levelRow = prefab(
  <node name="item" width={560} height={62}>
    <LevelRow {...{ ground, grade, dec, lock }} />
    <Picture ref={ground} frame="ui/field" type="sliced" width={560} height={58} />
    <Text ref={grade} x={-256} anchorX={0} fontSize={30} color={0x7c2a20} />
    <Text ref={dec} x={-146} anchorX={0} fontSize={27} color={0x4a2a12} />
    <node ref={lock} x={246}>
      <Picture frame="ui/lock" scale={0.5} />
    </node>
  </node>,
);
