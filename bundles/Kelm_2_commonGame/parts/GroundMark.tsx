import { Node, type Ref, ref, Sprite } from "#engine";
import { GroundMark } from "../../../src/battle/enemies/bullets/GroundMark";

const PICTURES = "load/prefab/enemyBullet/";

/** Somebody will strike all around this point. */
export function Disc({ ref: mark, name, radius }: { ref?: Ref<GroundMark>; name: string; radius: number }) {
  const fill = ref(Node);
  return (
    <node name={name} width={2 * radius} height={2 * radius}>
      <GroundMark ref={mark} fill={fill} />
      <Sprite frame={`${PICTURES}disc`} />
      <node name="fill" ref={fill} width={2 * radius} height={2 * radius}>
        <Sprite frame={`${PICTURES}discFill`} />
      </node>
    </node>
  );
}

/** Something will come along this way. Whoever shows it says how long it is. */
export function Strip({ ref: mark, name, width = 100 }: { ref?: Ref<GroundMark>; name: string; width?: number }) {
  const fill = ref(Node);
  return (
    <node name={name} anchorX={0} width={600} height={width}>
      <GroundMark ref={mark} fill={fill} isStrip />
      <Sprite frame="load/prefab/ef/route" type="sliced" />
      <node name="fill" ref={fill} anchorX={0} width={300} height={width}>
        <Sprite frame={`${PICTURES}stripFill`} type="sliced" />
      </node>
    </node>
  );
}
