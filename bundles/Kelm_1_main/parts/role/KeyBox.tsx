import { Button, type Clip, ClipPlayer, type Key, Label, Node, Picture, type Ref, ref, Text } from "#engine";
import { RedPointDesc_Kelm as Dot } from "../../../../src/data/Enums_Kelm";
import { BoxProbBtn_Kelm } from "../../../../src/progression/equipment/BoxProbBtn_Kelm";
import type { HeroLevel } from "../../../../src/progression/equipment/HeroLevel";
import { KeyBox as Box } from "../../../../src/progression/equipment/KeyBox";
import type { RoleView_Kelm } from "../../../../src/progression/equipment/RoleView_Kelm";
import { RedDot } from "../../../Kelm_3_common/parts/RedDot";

/** By quality: colour of the light that comes out, and how long the box holds it back. */
const CONTENTS = [
  [0xfff3d0, 0.3],
  [0x9af0c0, 0.4],
  [0x8fd0ff, 0.5],
  [0xd9a8ff, 0.8],
  [0xffc04a, 1.2],
] as const;
/** Seconds for which the lid is open before its content is shown. */
const OPEN = 0.3;

/** It trembles more and more, ducks, and springs open. */
function opening(color: number, wait: number): Clip {
  const shakes = Math.round(wait / 0.08);
  const trembling = Array.from(
    { length: shakes },
    (_, i): Key<number> => [(i + 1) * 0.08, ((i % 2 ? -1 : 1) * 5 * (i + 1)) / shakes],
  );
  const end = wait + 0.1 + OPEN;
  return {
    length: end,
    events: [{ time: end, call: "onOpen" }],
    tracks: [
      {
        node: "chest",
        field: "frame",
        keys: [
          [0, "scenery/box"],
          [wait + 0.1, "scenery/box_open"],
        ],
      },
      { node: "chest", field: "angle", keys: [[0, 0], ...trembling, [wait + 0.06, 0]] },
      {
        node: "chest",
        field: "scaleY",
        keys: [
          [0, 1],
          [wait, 1],
          [wait + 0.09, 0.78, "quadOut"],
          [wait + 0.2, 1.14, "quadOut"],
          [end, 1, "quadInOut"],
        ],
      },
      {
        node: "chest",
        field: "scaleX",
        keys: [
          [0, 1],
          [wait, 1],
          [wait + 0.09, 1.12, "quadOut"],
          [wait + 0.2, 0.92, "quadOut"],
          [end, 1, "quadInOut"],
        ],
      },
      { node: "light", field: "color", keys: [[0, color]] },
      {
        node: "light",
        field: "opacity",
        keys: [
          [0, 0],
          [wait, 90],
          [wait + 0.1, 255, "quadIn"],
          [end, 255],
        ],
      },
      {
        node: "light",
        field: "scale",
        keys: [
          [0, 0.4],
          [wait, 0.6],
          [wait + 0.2, 1.5, "backOut"],
          [end, 1.7],
        ],
      },
      { node: "beam", field: "color", keys: [[0, color]] },
      {
        node: "beam",
        field: "opacity",
        keys: [
          [0, 0],
          [wait + 0.1, 0],
          [wait + 0.18, 230],
          [end, 255],
        ],
      },
    ],
  };
}

const clips = Object.fromEntries(
  CONTENTS.map(([color, wait], quality) => [`baoxiang${quality + 1}`, opening(color, wait)]),
);

interface Props {
  role: Ref<RoleView_Kelm>;
  level: Ref<HeroLevel>;
  /** Where guides point. */
  target: Ref<Node>;
}

/** The box on the hill, how many keys there are for it, and what may be in it. */
export function KeyBox({ role, level, target }: Props) {
  const boxSpine = ref(ClipPlayer);
  const lbl_boxCount = ref(Label);
  const tips_cantOpenBox = ref(Node);
  return (
    <node name="keyBox" y={154}>
      <Box {...{ role, level, boxSpine, lbl_boxCount, tips_cantOpenBox }} btn_box={target} />
      <Picture frame="ui/glow" y={70} width={460} height={330} color={0xffe27a} opacity={190} />
      <Picture frame="ui/glow" y={2} width={280} height={60} color={0x2a2320} opacity={150} />
      <node name="btn_box" ref={target} y={70} width={210} height={170}>
        <Button />
        <node name="box" y={-70}>
          <ClipPlayer ref={boxSpine} clips={clips} />
          <node name="beam" y={110} opacity={0}>
            <Picture frame="ui/beam" y={150} width={330} height={330} />
          </node>
          <Picture name="chest" frame="scenery/box" anchorY={0} />
          <node name="light" y={104} opacity={0}>
            <Picture frame="ui/glow" width={300} height={220} />
          </node>
        </node>
      </node>
      <RedDot of={Dot.Btn_FreeKeyBox} x={84} y={140} />
      <node name="btn_boxProb" x={-140} y={34} width={76} height={76}>
        <BoxProbBtn_Kelm />
        <Button />
        <Picture frame="ui/round" width={56} height={56} />
        <Text text="?" y={1} fontSize={36} color={0x2a2320} />
      </node>
      <node name="keys" x={150} y={32}>
        <Picture frame="ui/plate" type="sliced" width={124} height={50} />
        <Picture frame="load/sf/item/10001" x={-38} width={50} height={50} />
        <Text ref={lbl_boxCount} x={16} fontSize={32} />
      </node>
      <node name="tips_cantOpenBox" ref={tips_cantOpenBox} y={210}>
        <Picture frame="ui/toast" type="sliced" width={400} height={60} />
        <Text text="钥匙数量不足" fontSize={30} color={0xfff3d0} outline={4} />
      </node>
    </node>
  );
}
