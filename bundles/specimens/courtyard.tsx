import {
  BoxCollider,
  Canvas,
  CircleCollider,
  ClipPlayer,
  Label,
  ListView,
  Node,
  Picture,
  prefab,
  ref,
  ScrollArea,
  Skeleton,
  Sprite,
  scene,
  Text,
} from "#engine";
import { Config_Kelm as Config } from "../../src/data/Config_Kelm";
import { Backdrop } from "../Kelm_3_common/parts/Backdrop";
import { Board } from "../Kelm_3_common/parts/Board";
import { PushButton } from "../Kelm_3_common/parts/PushButton";
import { RoundButton } from "../Kelm_3_common/parts/RoundButton";
import { Title } from "../Kelm_3_common/parts/Title";
import { Courtyard } from "./courtyard/Courtyard";
import { Foe } from "./courtyard/Foe";
import { BLADE, Swordsman } from "./courtyard/Swordsman";
import { TechniqueBook } from "./courtyard/TechniqueBook";
import { TechniqueRow } from "./courtyard/TechniqueRow";

const hero = ref(Node);
const swordsman = ref(Swordsman);

const Shadow = () => <Picture frame="load/prefab/enemy/shadow" />;

/** Whatever stands on the ground hides what stands behind it. */
const Thing = ({ frame, x, y }: { frame: string; x: number; y: number }) => (
  <Picture frame={`scenery/${frame}`} anchorY={0.05} x={x} y={y} zIndex={-y} />
);

function Hero() {
  const figure = ref(Skeleton);
  const blade = ref(BoxCollider);
  return (
    <node name="hero" ref={hero} y={-260} group={Config.STR_NodeGroup_PlayerBullet}>
      <CircleCollider radius={170} offsetY={80} />
      <Swordsman ref={swordsman} figure={figure} blade={blade} />
      <Shadow />
      <node>
        <Skeleton ref={figure} figure="load/playerSkin/000/jiumozhi" defaultClip="idle-d" />
      </node>
      <node name="blade" x={120} y={80} group={Config.STR_NodeGroup_PlayerBullet}>
        <BoxCollider ref={blade} tag={BLADE} width={240} height={200} enabled={false} />
      </node>
    </node>
  );
}

function Enemy({ look, x, y, speed }: { look: string; x: number; y: number; speed: number }) {
  const body = ref(CircleCollider);
  return (
    <node name={look} x={x} y={y} group={Config.STR_NodeGroup_Enemy}>
      <CircleCollider ref={body} radius={42} offsetY={80} />
      <Foe hero={hero} body={body} speed={speed} />
      <Shadow />
      <node anchorY={0} y={-60}>
        <Sprite />
        <ClipPlayer clipSet={`load/prefab/enemy/normal/${look}`} defaultClip="ani_walk" playOnLoad />
      </node>
    </node>
  );
}

const icon = ref(Sprite);
const title = ref(Label);
const effect = ref(Label);

const technique = prefab(
  <node width={540} height={132}>
    <TechniqueRow icon={icon} title={title} effect={effect} />
    <Picture frame="ui/field_light" type="sliced" width={540} height={120} />
    <Picture ref={icon} x={-205} width={92} height={92} />
    <Text ref={title} x={-140} y={31} anchorX={0} font="brush" fontSize={36} color={0x7c2a20} />
    <Text
      ref={effect}
      x={-140}
      y={-25}
      anchorX={0}
      width={390}
      height={60}
      fontSize={24}
      overflow="shrink"
      align="left"
      color={0x2a2320}
    />
  </node>,
);

/** A button, and the dialog that it opens. */
function Techniques() {
  const [dialog, board, openButton, closeButton] = [ref(Node), ref(Node), ref(Node), ref(Node)];
  const list = ref(ListView);
  return (
    <node name="techniques">
      <TechniqueBook {...{ dialog, board, list, openButton, closeButton }} />
      <PushButton ref={openButton} y={-560} width={240} height={100} text="功 法" />
      <node name="dialog" ref={dialog}>
        <Backdrop />
        <Board ref={board} width={640} height={900}>
          <Title y={450} text="功法" />
          <Text y={350} text="行走江湖，先学本领" fontSize={28} color={0x2a2320} />
          <ScrollArea y={-50} width={560} height={720}>
            <ListView ref={list} item={technique} />
          </ScrollArea>
          <RoundButton ref={closeButton} x={300} y={430} />
        </Board>
      </node>
    </node>
  );
}

/** The engine in use: a fight that the player steers with a finger, and a dialog with a long list. */
export default scene(
  <node name="courtyard">
    <Canvas />
    <Courtyard hero={swordsman} />
    <Picture frame="scenery/dusk" scale={1.1} zIndex={-2000} />
    <Thing frame="pagoda" x={-250} y={60} />
    <Thing frame="pine" x={230} y={20} />
    <Thing frame="bamboo" x={-310} y={-160} />
    <Thing frame="lantern" x={290} y={-250} />
    <Thing frame="rock" x={-260} y={-470} />
    <Hero />
    <Enemy look="enemy_001" x={-420} y={-120} speed={60} />
    <Enemy look="enemy_003" x={430} y={-40} speed={90} />
    <Enemy look="enemy_008" x={440} y={-420} speed={75} />
    <Enemy look="enemy_011" x={-440} y={-380} speed={50} />
  </node>,
  <Techniques />,
);
