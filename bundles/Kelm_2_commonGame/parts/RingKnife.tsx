import { BoxCollider, type Spec, Sprite } from "#engine";
import {
  KNIFE_TAG,
  PlayerBullet_RotatingKnife_Kelm,
} from "../../../src/battle/weapons/rotatingKnife/PlayerBullet_RotatingKnife_Kelm";
import { Config_Kelm as Config } from "../../../src/data/Config_Kelm";

/** A knife that circles the node's origin. Its looks lie where they are drawn, as seen from there. */
export function RingKnife({ looks }: { looks: Readonly<Record<string, string>> }): Spec {
  return (
    <node group={Config.STR_NodeGroup_PlayerBullet}>
      <PlayerBullet_RotatingKnife_Kelm indexOffset={-420} />
      <BoxCollider tag={KNIFE_TAG} offsetX={230} width={150} height={110} />
      {Object.entries(looks).map(([name, frame]) => (
        <node name={name} x={185} y={100}>
          <Sprite frame={`load/prefab/playerBullet/${frame}`} />
        </node>
      ))}
    </node>
  );
}
