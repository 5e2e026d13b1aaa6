import {
  Align,
  BlockInput,
  Button,
  CLICK,
  director,
  instantiate,
  Label,
  Layout,
  Node,
  Picture,
  prefab,
  ref,
  ScrollArea,
  Text,
} from "#engine";
import type { Cheat } from "./Cheat";
import { LBL_ShowNodeChildCount_Kelm } from "./LBL_ShowNodeChildCount_Kelm";

const WIDTH = 640;
const ROW = { width: 300, height: 68 };

const buttonOf = (text: string, name: string, width = ROW.width) => (
  <node name={name} width={width} height={ROW.height}>
    <Button />
    <Picture frame="ui/tag" type="sliced" width={width} height={ROW.height} />
    <Text text={text} width={width - 30} height={44} overflow="shrink" fontSize={28} color={0xfff1c4} />
  </node>
);

/** Adds it to the scene, below the part of this name. */
function addBelow(name: string, node: Node): void {
  const canvas = director.scene?.children[0];
  canvas?.addChild(node, canvas.find(name)?.siblingIndex);
}

/** Shows rows to tap, two side by side, over everything but the messages about what they did. */
export function openPanel(cheats: readonly Cheat[], onClose: () => void = () => {}): void {
  const list = ref(Node);
  const made = instantiate(
    prefab(
      <node name="dia_debug">
        <BlockInput />
        <Align target="screen" left={0} right={0} top={0} bottom={0} />
        <Picture frame="ui/plain" type="sliced" width={1600} height={2200} color={0x000000} opacity={170} />
        <ScrollArea name="sc" width={WIDTH} height={1100} content={list}>
          <Layout type="grid" spacingX={20} spacingY={14} />
          {cheats.map(({ text }, i) => buttonOf(text, `cheat_${i}`))}
        </ScrollArea>
      </node>,
    ),
  );
  const close = (): void => {
    made.destroy();
    onClose();
  };
  cheats.forEach(({ act, closes }, i) => {
    made.find(`sc/mask/layout/cheat_${i}`)?.on(CLICK, () => {
      if (closes) close();
      act?.();
    });
  });
  addBelow("toasts", made);
}

/** A button so far from the edges of the screen, or from its middle. */
export function placeButton(text: string, place: Partial<Align>, act: () => void): Node {
  const button = instantiate(
    prefab(
      <node name="btn_debug" width={150} height={ROW.height}>
        <Align target="screen" {...place} />
        {buttonOf(text, "face", 150)}
      </node>,
    ),
  );
  button.find("face")?.on(CLICK, act);
  addBelow("toasts", button);
  return button;
}

/** How full each layer of a battle is; the display covers it. */
export function placeCounter(gameNode: Node): Node {
  const lbl = ref(Label);
  const counter = instantiate(
    prefab(
      <node name="childCount" width={260} height={300}>
        <Align target="screen" left={10} centerY={0} />
        <LBL_ShowNodeChildCount_Kelm lbl={lbl} gameNode={gameNode} />
        <Text ref={lbl} x={-130} anchorX={0} align="left" fontSize={20} color={0xffffff} outline={3} />
      </node>,
    ),
  );
  addBelow("uiNode", counter);
  return counter;
}
