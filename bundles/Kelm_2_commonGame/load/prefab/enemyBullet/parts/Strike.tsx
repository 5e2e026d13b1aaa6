import { CircleCollider, Node, ref, Sprite } from "#engine";
import { ZIndex_Kelm } from "../../../../../../src/battle/arena/depth/ZIndex_Kelm";
import { GroundMark } from "../../../../../../src/battle/enemies/bullets/GroundMark";
import type { GroundStrike } from "../../../../../../src/battle/enemies/bullets/GroundStrike";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";
import { Disc } from "../../../../parts/GroundMark";
import { OnMark } from "./OnMark";

interface Props {
  look: string;
  /** Of the picture, before the strike makes it smaller or larger; its own one if left out. */
  size?: number;
  /** Of the mark. */
  radius: number;
  kind: new () => GroundStrike;
}

/** A blow on a marked place. */
export function Strike({ look, size, radius, kind: Kind }: Props) {
  const act = ref(Node);
  const tips = ref(GroundMark);
  const bullet = ref(Node);
  const circle = ref(CircleCollider);
  return (
    <node group={Config.STR_NodeGroup_EnemyBullet}>
      <OnMark ref={circle} radius={radius} />
      <ZIndex_Kelm />
      <Kind actNode={act} tipsNode={tips} bulletNode={bullet} circleCollider={circle} />
      <node name="actNode" ref={act}>
        <Disc name="tips" ref={tips} radius={radius} />
        <node name="bullet" ref={bullet} width={size} height={size}>
          <Sprite frame={`load/prefab/enemyBullet/${look}`} />
        </node>
      </node>
    </node>
  );
}
