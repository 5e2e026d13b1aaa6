import { Picture, prefab } from "#engine";
import { Rushing } from "./parts/Rushing";

/** A bridal sedan, and nobody who carries it. */
export default prefab(
  <Rushing width={330} speed={1800}>
    <Picture frame="load/prefab/enemyBullet/sedan" y={120} />
  </Rushing>,
);
