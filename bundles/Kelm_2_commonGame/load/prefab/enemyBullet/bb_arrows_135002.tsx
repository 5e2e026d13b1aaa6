import { Picture, prefab } from "#engine";
import { Rushing } from "./parts/Rushing";

const arrows = [
  [40, 130],
  [-50, 80],
  [10, 30],
] as const;

/** Shot by a whole rank of bowmen. */
export default prefab(
  <Rushing width={250} speed={2600}>
    {arrows.map(([x, y]) => (
      <Picture frame="load/prefab/enemyBullet/arrow" x={x} y={y} scale={1.5} />
    ))}
  </Rushing>,
);
