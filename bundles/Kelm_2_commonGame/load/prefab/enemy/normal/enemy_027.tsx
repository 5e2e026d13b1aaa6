import { Picture, prefab } from "#engine";
import { Enemy } from "../../../../parts/Enemy";

export default prefab(
  <Enemy name="normal/enemy_027" radius={40} middle={64}>
    <node name="fireStar" x={62} y={190}>
      <Picture frame="load/prefab/enemy/normal/enemy_027/spark" />
    </node>
  </Enemy>,
);
