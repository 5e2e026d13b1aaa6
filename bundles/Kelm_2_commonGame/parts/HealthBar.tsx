import { Picture, type Ref, ref, Sprite } from "#engine";
import { HealthAlarm } from "../../../src/battle/hud/HealthAlarm";
import { HpBarNode_Kelm } from "../../../src/framework/widgets/HpBarNode_Kelm";

const PICTURES = "load/prefab/";

interface Props {
  kind: "hero" | "elite" | "boss" | "shield";
  /** How far it hangs over the point that it follows. */
  y?: number;
  /** Where the sign of its owner hangs, if he has one. */
  seal?: number;
  ref?: Ref<HpBarNode_Kelm>;
}

/** A bar over somebody's head. What he loses stays pale for a moment before it drains. */
export function HealthBar({ kind, y = 0, seal, ref: bar }: Props) {
  const fill = ref(Sprite);
  const lost = ref(Sprite);
  const bed = ref(Sprite);
  return (
    <node name="bar">
      <HpBarNode_Kelm ref={bar} fillBar={fill} tempBar={lost} />
      {kind === "hero" && <HealthAlarm bed={bed} lost={lost} fill={fill} />}
      <Picture name="bed" ref={bed} frame={`${PICTURES}${kind}_bed`} y={y} />
      <Picture name="lost" ref={lost} frame={`${PICTURES}${kind}_lost`} y={y} type="filled" />
      <Picture name="fill" ref={fill} frame={`${PICTURES}${kind}_fill`} y={y} type="filled" />
      {seal !== undefined && <Picture name="seal" frame={`${PICTURES}${kind}_seal`} x={seal} y={y} />}
    </node>
  );
}
