import { CircleCollider, type Clip, type ClipField, ClipPlayer, type ClipTrack, type Key, ref, Sprite } from "#engine";
import { EnemyBullet_RangeFloat_Kelm } from "../../../../../../src/battle/enemies/bullets/EnemyBullet_RangeFloat_Kelm";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";

interface Props {
  look: string;
  radius: number;
  /** Seconds until it hurts, and between its blows. */
  delay: number;
  /** Blows before it is gone. */
  blows: number;
  /** How fast it slows down, in px/s²; 0 for something that stays where it appears. */
  damp?: number;
}

const run = (node: string, field: ClipField, ...keys: Key<number>[]): ClipTrack => ({ node, field, keys });

/** Its mark fills until the first blow. */
export function Drifting({ look, radius, delay, blows, damp }: Props) {
  const anim = ref(ClipPlayer);
  const life = delay * (blows + 0.6);
  const float: Clip = {
    length: life,
    tracks: [
      run("mark/fill", "scale", [0, 0], [delay, 1]),
      run("mark", "opacity", [0, 255], [delay, 0, "step"]),
      run("look", "scale", [0, 0.35], [delay * 0.8, 0.5], [delay, 1.15, "quadIn"], [delay * 1.2, 1]),
      run("look", "opacity", [0, 0], [delay * 0.3, 200], [delay, 255], [life - 0.1, 255], [life, 0]),
    ],
  };
  const size = { width: 2 * radius, height: 2 * radius };
  return (
    <node group={Config.STR_NodeGroup_EnemyBullet} {...size}>
      <CircleCollider radius={radius * 0.8} />
      <EnemyBullet_RangeFloat_Kelm minLife={life} attackDelay={delay} damp={damp} anim={anim} />
      <ClipPlayer ref={anim} clips={{ float }} />
      <node name="mark" {...size}>
        <Sprite frame="load/prefab/enemyBullet/disc" />
        <node name="fill" {...size}>
          <Sprite frame="load/prefab/enemyBullet/discFill" />
        </node>
      </node>
      <node name="look">
        <Sprite frame={`load/prefab/enemyBullet/${look}`} />
      </node>
    </node>
  );
}
