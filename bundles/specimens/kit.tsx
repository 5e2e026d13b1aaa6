import { Picture, prefab, Text } from "#engine";
import { Board } from "../Kelm_3_common/parts/Board";
import { Heading } from "../Kelm_3_common/parts/Heading";
import { PushButton } from "../Kelm_3_common/parts/PushButton";
import { Title } from "../Kelm_3_common/parts/Title";

/** A thing in its frame, with how many there are. */
const Thing = ({
  x,
  y,
  quality,
  icon,
  count,
}: {
  x: number;
  y: number;
  quality: number;
  icon: string;
  count: string;
}) => (
  <Picture frame={`load/sf/itemBg/k${quality}`} x={x} y={y}>
    {quality > 2 && <Picture frame="ui/glow" width={220} height={220} opacity={90} zIndex={-1} />}
    <Picture frame={`load/sf/item/${icon}`} y={4} width={84} height={84} />
    <Text text={count} x={46} y={-38} anchorX={1} fontSize={26} color={0xfff6df} outline={4} />
  </Picture>
);

const Card = ({
  x,
  kind,
  icon,
  name,
  lines,
}: {
  x: number;
  kind: string;
  icon: string;
  name: string;
  lines: string;
}) => (
  <Picture frame={`ui/card_${kind}`} type="sliced" x={x} y={150} width={206} height={404}>
    <Text text={name} y={172} font="brush" fontSize={36} color={0xfff8e4} outline={3} />
    <Picture frame="ui/medal" y={60} />
    <Picture frame={`load/sf/item/${icon}`} y={60} />
    {[0, 1, 2, 3, 4].map((i) => (
      <Picture frame={i < 2 ? "ui/star" : "ui/star_off"} x={(i - 2) * 31} y={-38} scale={0.7} />
    ))}
    <Text text={lines} y={-104} fontSize={24} lineHeight={32} color={0x2a2320} />
  </Picture>
);

/** The kit in use: what its pieces look like when a screen is put together from them. */
export default prefab(
  <node width={720} height={1280}>
    <Picture frame="ui/disc" type="sliced" width={720} height={1280} color={0x6f7b58} scale={3} />
    <Card x={-220} kind="weapon" icon="204" name="独门九剑" lines={"召唤剑数量+1\n提升伤害+10%"} />
    <Card x={0} kind="super" icon="302" name="电闪雷鸣" lines={"天空降下密集\n雷暴"} />
    <Card x={220} kind="passive" icon="101" name="凌波微步" lines={"角色移动速度\n+10%"} />
    <Board y={-260} width={620} height={400}>
      <Title y={190} text="恭喜获得" />
      <Heading y={96} text="战斗奖励" width={480} />
      <Thing x={-198} y={10} quality={0} icon="10000" count="500" />
      <Thing x={-66} y={10} quality={2} icon="10001" count="15" />
      <Thing x={66} y={10} quality={3} icon="204" count="2" />
      <Thing x={198} y={10} quality={5} icon="10004" count="9" />
      <PushButton x={-140} y={-120} width={240} height={96} text="确 定" skin="paper" />
      <PushButton x={130} y={-120} width={280} height={110} text="双倍领取" />
      <Picture frame="ui/close" x={294} y={184} />
    </Board>
    <PushButton x={-230} y={-530} width={200} height={90} text="确 定" skin="gold" />
    <PushButton x={0} y={-530} width={200} height={90} text="确 定" skin="jade" />
    <PushButton x={230} y={-530} width={200} height={90} text="确 定" skin="blue" />
    <Picture frame="ui/plate" type="sliced" x={-240} y={430} width={214} height={50}>
      <Picture frame="load/sf/item/10000" x={-88} scale={0.45} />
      <Text text="12860" fontSize={26} color={0xfff4da} />
      <Picture frame="ui/plus" x={88} />
    </Picture>
    <Picture frame="ui/bar" type="sliced" x={60} y={430} width={340} height={28} />
    <Picture frame="ui/bar_gold" type="sliced" x={-10} y={430} width={192} height={20} />
  </node>,
);
