import { Picture, prefab } from "#engine";
import { Rushing } from "./parts/Rushing";

const swords = [
  [60, 130],
  [-60, 80],
  [30, 30],
] as const;

/** Three of the ten thousand. */
export default prefab(
  <Rushing width={240} speed={2500}>
    {swords.map(([x, y]) => (
      <Picture frame="load/prefab/enemyBullet/sword" x={x} y={y} scale={1.6} />
    ))}
  </Rushing>,
);
