import { Button, Label, Layout, Node, type NodeProps, Picture, type Ref, ref, Text } from "#engine";
import { WeapomSignItem_Kelm } from "../../../src/rewards/weaponSign/WeapomSignItem_Kelm";

const HEIGHT = 104;

interface GiftProps {
  ref: Ref<Node>;
  layout: Ref<Node>;
  name: string;
  skin: "paper" | "gold";
  x: number;
  width: number;
  isForVideo?: boolean;
}

/** A button that is covered with what it gives. */
const Gift = ({ ref: button, layout, name, skin, x, width, isForVideo = false }: GiftProps) => (
  <node {...{ name, x, width }} ref={button} height={HEIGHT}>
    <Button />
    <Picture frame={`ui/btn_${skin}`} type="sliced" width={width} height={HEIGHT} />
    {isForVideo && <Picture frame="ui/film" x={42 - width / 2} y={6} scale={0.9} />}
    <node ref={layout} x={isForVideo ? 26 : 0} y={6} height={84}>
      <Layout spacingX={-28} />
    </node>
  </node>
);

/** Lies over what was taken. */
const Cover = ({ ref: cover, name, x, width }: { ref: Ref<Node>; name: string; x: number; width: number }) => (
  <node {...{ name, x, width }} ref={cover} height={HEIGHT}>
    <Button pressedScale={1} />
    <Picture frame="ui/btn_off" type="sliced" width={width} height={HEIGHT} opacity={190} />
    <Picture frame="ui/check" y={6} scale={1.5} />
  </node>
);

export function Day({ ref: day, ...place }: Omit<NodeProps, "ref"> & { ref: Ref<WeapomSignItem_Kelm> }) {
  const lbl_day = ref(Label);
  const buttons = [ref(Node), ref(Node)] as const;
  const layouts = [ref(Node), ref(Node)] as const;
  const covers = [ref(Node), ref(Node)] as const;
  const shade = ref(Node);
  const normal = { x: -77, width: 210 };
  const video = { x: 166, width: 260 };
  return (
    <node {...place}>
      <WeapomSignItem_Kelm ref={day} {...{ lbl_day, buttons, layouts, covers, shade }} />
      <Text ref={lbl_day} x={-246} y={4} font="brush" fontSize={34} color={0x4a2f22} />
      <Gift name="btn_click" ref={buttons[0]} layout={layouts[0]} skin="paper" {...normal} />
      <Gift name="btn_video" ref={buttons[1]} layout={layouts[1]} skin="gold" {...video} isForVideo />
      <node name="shade" ref={shade}>
        <Picture
          frame="ui/plain"
          type="sliced"
          x={50}
          y={4}
          width={500}
          height={HEIGHT}
          color={0xefe3c6}
          opacity={130}
        />
      </node>
      <Cover name="clickbg" ref={covers[0]} {...normal} />
      <Cover name="videobg" ref={covers[1]} {...video} />
    </node>
  );
}
