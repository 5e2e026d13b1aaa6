import { prefab, Skeleton } from "#engine";
import { Boss_XiaoLangWang_Kelm } from "../../../../../../src/battle/bosses/masters/Boss_XiaoLangWang_Kelm";
import { Afterimages } from "../../../../../../src/battle/effects/Afterimages";
import { Boss } from "../../../../parts/Enemy";

const images = (
  <node name="images">
    <Afterimages />
    {[1, 2, 3, 4].map(() => (
      <node opacity={0}>
        <node>
          <Skeleton figure="load/prefab/enemy/boss/boss_304" defaultClip="blur" />
        </node>
      </node>
    ))}
  </node>
);

export default prefab(
  <Boss kind={Boss_XiaoLangWang_Kelm} name="boss/boss_304" radius={150} middle={200} height={480} behind={images}>
    <node name="firePoint_range" x={260} y={260} />
  </Boss>,
);
