import { Button, Label, Node, Picture, prefab, type Ref, ref, Sprite, Text } from "#engine";
import { GiftSlots } from "../../../../src/activities/GiftSlots";
import { SignInItem } from "../../../../src/activities/SignInItem";
import { RewardItem } from "../../../../src/framework/items/RewardItem";
import { Item } from "../../../Kelm_3_common/parts/Item";

const SIDES = [-52, 52];

function Slots({ ref: slots, name, x }: { ref: Ref<GiftSlots>; name: string; x: number }) {
  const things = SIDES.map(() => ref(RewardItem));
  const ticks = SIDES.map(() => ref(Node));
  return (
    <node {...{ name, x }} width={206} height={100}>
      <GiftSlots ref={slots} {...{ things, ticks }} />
      <Button />
      {things.map((thing, i) => (
        <Item ref={thing} x={SIDES[i] ?? 0} size={96} isCalm />
      ))}
      {ticks.map((tick, i) => (
        <node name="gou" ref={tick} x={SIDES[i] ?? 0}>
          <Picture frame="ui/check" scale={1.3} />
        </node>
      ))}
    </node>
  );
}

const ground = ref(Sprite);
const plate = ref(Sprite);
const btn_today = ref(Button);
const light = ref(Node);
const film = ref(Node);
const day = ref(Label);
const signGet = ref(GiftSlots);
const videoGet = ref(GiftSlots);

export default prefab(
  <node name="Activity_signIn_Item" width={660} height={122}>
    <SignInItem {...{ ground, light, plate, btn_today, day, film, signGet, videoGet }} />
    <node name="light" ref={light}>
      <Picture frame="ui/glow" width={860} height={250} color={0xffb52e} />
    </node>
    <Picture ref={ground} frame="ui/btn_paper" type="sliced" width={660} height={122} />
    <Picture frame="ui/plain" type="sliced" x={166} y={6} width={304} height={88} color={0xe2452c} opacity={36} />
    <node name="plate" x={-254} y={6} width={122} height={84}>
      <Button ref={btn_today} />
      <Picture ref={plate} frame="ui/btn_blue" type="sliced" width={122} height={84} />
      <Text ref={day} name="day" y={5} fontSize={31} color={0xfff6df} outline={4} outlineColor={0x2a2a3a} />
    </node>
    <node y={6}>
      <Slots ref={signGet} name="signGet" x={-82} />
      <node ref={film} x={54}>
        <Picture frame="ui/film" scale={1.1} />
      </node>
      <Slots ref={videoGet} name="videoGet" x={202} />
    </node>
  </node>,
);
