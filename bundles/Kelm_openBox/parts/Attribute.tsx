import { Label, Picture, type Ref, ref, Sprite, Text } from "#engine";
import { AttributeRow } from "../../../src/progression/equipment/AttributeRow";
import { Trend } from "../../../src/progression/equipment/Trend";

/** An arrow that bobs up or down. */
export function TrendArrow({ ref: trend, ...place }: { ref: Ref<Trend>; x?: number; y?: number; scale?: number }) {
  const picture = ref(Sprite);
  return (
    <node {...place}>
      <Trend ref={trend} picture={picture} />
      <Picture ref={picture} />
    </node>
  );
}

interface Props {
  ref: Ref<AttributeRow>;
  y: number;
  width: number;
  fontSize: number;
  /** Whether the difference is written behind the arrow. */
  hasChange?: boolean;
}

/** One attribute: its name, its value, and whether that is better than before. */
export function Attribute({ ref: row, y, width, fontSize, hasChange = false }: Props) {
  const lbl_name = ref(Label);
  const lbl_value = ref(Label);
  const trend = ref(Trend);
  const lbl_change = ref(Label);
  const left = -width / 2 + 14;
  return (
    <node y={y}>
      <AttributeRow ref={row} {...{ lbl_name, lbl_value, trend }} lbl_change={hasChange ? lbl_change : null} />
      <Picture frame="ui/field_light" type="sliced" width={width} height={fontSize * 1.72} opacity={36} />
      <Text ref={lbl_name} x={left} anchorX={0} fontSize={fontSize * 0.86} color={0xe9dcc0} />
      <Text
        ref={lbl_value}
        x={hasChange ? left + fontSize * 4 : width * 0.06}
        anchorX={0}
        {...{ fontSize }}
        color={0xfff8e6}
      />
      <TrendArrow ref={trend} scale={fontSize / 32} />
      {hasChange && <Text ref={lbl_change} anchorX={0} fontSize={fontSize * 0.86} />}
    </node>
  );
}
