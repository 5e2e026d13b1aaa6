import { CircleCollider, ClipPlayer, Label, Picture, prefab, ref, Shade, Sprite, Text } from "#engine";
import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { HpBarNode_Kelm } from "../../framework/widgets/HpBarNode_Kelm";
import { DamageText_TF_Kelm } from "../../games/wallDefence/DamageText_TF_Kelm";
import { HealthCount } from "./HealthCount";

/** Between the lower edge of a frame and the feet. */
const FOOT_ROOM = 60;
/** Frames are drawn larger than he is seen. */
const SCALE = 0.45;

/** One of the dead who march against the wall; his feet stand at the node. */
export const corpse = (clipSet: string) =>
  prefab(
    <node name="enemy" group={Config.STR_NodeGroup_Enemy}>
      <CircleCollider radius={50} offsetY={66} />
      <node name="scaleXNode">
        <node name="actNode">
          <Picture name="yy" frame="ui/glow" width={130} height={44} color={0x10142a} opacity={170} />
          <node name="sprite" anchorY={0} y={-FOOT_ROOM * SCALE} scale={SCALE}>
            <Shade />
            <Sprite />
            <ClipPlayer clipSet={clipSet} defaultClip="walk" />
          </node>
        </node>
      </node>
    </node>,
  );

const [fillBar, count, lbl] = [ref(Sprite), ref(Label), ref(Label)];

export const hpBar = prefab(
  <node name="hpBar">
    <HpBarNode_Kelm fillBar={fillBar} />
    <HealthCount label={count} />
    <Picture frame="ui/bar" type="sliced" width={92} height={24} />
    <Picture ref={fillBar} frame="ui/bar_red" type="filled" width={84} height={16} />
    <Text ref={count} y={1} fontSize={24} color={0xffffff} outline={5} />
  </node>,
);

export const damageText = prefab(
  <node name="damageText">
    <DamageText_TF_Kelm lbl={lbl} />
    <Label ref={lbl} fontSize={64} outline={8} outlineColor={0x2a1a20} />
  </node>,
);
