import { type Clip, ClipPlayer, Picture, prefab } from "#engine";
import { Boss_WuDangZhangLao_Kelm } from "../../../../../../src/battle/bosses/masters/Boss_WuDangZhangLao_Kelm";
import { Boss } from "../../../../parts/Enemy";
import { track } from "../../../../parts/tracks";

const RISE = 0.5;
const PLACES = [-90, 30, 110];

const heal: Clip = {
  length: RISE,
  tracks: PLACES.flatMap((_, i) => [
    track(`spark${i}`, "y", RISE, [330 + 50 * i, 620 + 50 * i]),
    track(`spark${i}`, "opacity", RISE, [255, 0]),
  ]),
};

export default prefab(
  <Boss kind={Boss_WuDangZhangLao_Kelm} name="boss/boss_302" radius={150} middle={260} height={570}>
    <node name="firePoint_range" x={215} y={185} />
    <node name="sparks">
      <ClipPlayer clips={{ heal }} />
      {PLACES.map((x, i) => (
        <Picture name={`spark${i}`} frame="load/prefab/enemyBullet/heal" x={x} scale={0.5} opacity={0} />
      ))}
    </node>
  </Boss>,
);
