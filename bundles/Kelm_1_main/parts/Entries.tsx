import { Align, Button, Label, Layout, Node, type NodeProps, Picture, type Ref, ref, type Spec, Text } from "#engine";
import { HangingScroll } from "../../../src/menu/entrances/HangingScroll";
import { Aside } from "../../Kelm_3_common/parts/Aside";
import { RedDot } from "../../Kelm_3_common/parts/RedDot";
import type { Way } from "./entrances";

/** The height that an entrance takes on a scroll, above the first, and below the last. */
const STEP = 113;
const HEAD = 66;
const FOOT = 44;

/** On the paper of a scroll: a picture, and its name in ink. */
function Row({ ref: row, line, way }: { ref: Ref<Node>; line: Ref<Node>; way: Way }) {
  const { name, text, icon, Sign, dot, button: Entrance } = way;
  const lbl_name = ref(Label);
  return (
    <node {...{ name }} ref={row} width={124} height={STEP}>
      <Entrance lbl_name={lbl_name} dot={dot ?? null} />
      <Button />
      <node name="line" ref={line} y={STEP / 2}>
        <Picture frame="ui/plain" type="sliced" width={76} height={2} color={0xd8c293} />
      </node>
      <Picture frame={icon} y={15} width={70} height={70} />
      {Sign && <Sign />}
      <Text ref={lbl_name} text={text} y={-36} fontSize={24} color={0x4a2f22} />
      {dot && <RedDot of={dot} x={36} y={44} />}
    </node>
  );
}

interface HangingProps extends Omit<NodeProps, "ref"> {
  ref: Ref<HangingScroll>;
  skin: "jade" | "plum";
  title: string;
  ways: readonly Way[];
  delay?: number;
}

/** A scroll beside the gate with ways that belong together; it grows with them, and its upper end stays where it hangs. */
export function Hanging({ ref: scroll, skin, title, ways, delay = 0, children, ...place }: HangingProps) {
  const paper = ref(Node);
  const rows = ways.map((way) => ({ way, row: ref(Node), line: ref(Node) }));
  return (
    <node width={136} {...place}>
      <HangingScroll
        ref={scroll}
        rows={rows.map(({ row }) => row)}
        lines={rows.map(({ line }) => line)}
        {...{ paper, delay }}
        head={HEAD}
        foot={FOOT}
        step={STEP}
      />
      {children}
      <node name="paper" ref={paper} width={136} anchorY={1}>
        <Picture frame={`entries/hanging_${skin}`} type="sliced">
          <Align left={0} right={0} top={0} bottom={0} />
        </Picture>
      </node>
      <Text text={title} y={-39} font="brush" fontSize={34} color={0xffeec2} />
      {rows.map(({ row, ...parts }) => (
        <Row ref={row} {...parts} />
      ))}
    </node>
  );
}

/** Small ways beside the start button, one above the other. */
export const Asides = ({ ways, children, ...place }: NodeProps & { ways: readonly Way[] }) => (
  <node {...place} anchorY={0}>
    <Layout type="column" />
    {ways.map(({ name, icon, text, dot, button: Entrance }) => {
      const lbl_name = ref(Label);
      return (
        <Aside {...{ name, icon, text }} label={lbl_name}>
          <Entrance lbl_name={lbl_name} dot={dot ?? null} />
          {dot && <RedDot of={dot} x={28} y={36} />}
        </Aside>
      );
    })}
    {children}
  </node>
);

/** Somebody in the landscape who leads to something special. */
export function Visitor({ way, children }: { way: Way; children: Spec }) {
  const { name, icon, text, dot, button: Entrance } = way;
  const lbl_name = ref(Label);
  return (
    <node {...{ name }} width={140} height={160}>
      <Entrance lbl_name={lbl_name} dot={dot ?? null} />
      <Button />
      <Picture frame="ui/glow" width={210} height={190} color={0xfff0b4} />
      <Picture frame={icon} width={124} height={124} y={6} />
      <Text ref={lbl_name} text={text} y={-66} fontSize={25} color={0xfff8e6} outline={5} />
      {dot && <RedDot of={dot} x={48} y={54} />}
      {children}
    </node>
  );
}
