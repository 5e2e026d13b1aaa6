import { Picture, ref, Sprite, Text } from "#engine";
import { HpBarNode_Kelm } from "../../../src/framework/widgets/HpBarNode_Kelm";

interface Props {
  /** Which of the drawn bars. */
  bar: "hp" | "bossHp";
  badge: "elite" | "boss";
  sign: string;
}

/** The health of somebody who lasts longer, with a sign of his rank. */
export function HpBar({ bar, badge, sign }: Props) {
  const fill = ref(Sprite);
  const lost = ref(Sprite);
  const path = `load/prefab/${bar}`;
  const left = bar === "hp" ? -116 : -226;
  return (
    <node>
      <HpBarNode_Kelm fillBar={fill} tempBar={lost} />
      <Picture name="bed" frame={`${path}_bed`} />
      <Picture name="tempBar" ref={lost} frame={`${path}_pale`} type="filled" />
      <Picture name="fillBar" ref={fill} frame={`${path}_red`} type="filled" />
      <Picture name="badge" x={left} frame={`load/prefab/${badge}`} />
      <Text name="sign" x={left} text={sign} font="brush" fontSize={38} color={0xffe9b8} />
    </node>
  );
}
