import { Node, type Ref, ref, Sprite } from "#engine";
import { GroundMark } from "../../../src/battle/enemies/bullets/GroundMark";
import { HalfMark } from "../../../src/battle/enemies/bullets/HalfMark";
import { Config_Kelm as Config } from "../../../src/data/Config_Kelm";

const PICTURES = "load/prefab/enemyBullet/";

interface DiscProps {
  ref?: Ref<GroundMark>;
  name: string;
  radius: number;
  picture?: string;
}

/** Somebody will strike all around this point. */
export function Disc({ ref: mark, name, radius, picture = "disc" }: DiscProps) {
  const fill = ref(Node);
  return (
    <node name={name} group={Config.STR_NodeGroup_EnemyBullet} width={2 * radius} height={2 * radius}>
      <GroundMark ref={mark} fill={fill} />
      <Sprite frame={PICTURES + picture} />
      <node name="fill" ref={fill} width={2 * radius} height={2 * radius}>
        <Sprite frame={`${PICTURES}${picture}Fill`} />
      </node>
    </node>
  );
}

/** The same for somebody who reaches far. */
export const WideDisc = ({ radius = 300, ...mark }: { ref?: Ref<GroundMark>; name: string; radius?: number }) => (
  <Disc {...mark} radius={radius} picture="wideDisc" />
);

/** Somebody will strike everything before him, which lies to the right. */
export function HalfDisc({ ref: mark, name }: { ref?: Ref<HalfMark>; name: string }) {
  const fill = ref(Node);
  const sector = ref(Sprite);
  return (
    <node name={name} group={Config.STR_NodeGroup_EnemyBullet} width={600} height={600}>
      <HalfMark ref={mark} fill={fill} sector={sector} />
      <Sprite frame={`${PICTURES}halfDisc`} />
      <node name="fill" ref={fill} width={600} height={600}>
        <Sprite ref={sector} frame={`${PICTURES}halfDiscFill`} type="filled" fillType="radial" fillStart={0.75} />
      </node>
    </node>
  );
}

interface StripProps {
  ref?: Ref<GroundMark>;
  name: string;
  width?: number;
  isForBody?: boolean;
}

/** Something will come along this way. Whoever shows it says how long it is. */
export function Strip({ ref: mark, name, width = 100, isForBody = true }: StripProps) {
  const fill = ref(Node);
  return (
    <node name={name} group={Config.STR_NodeGroup_EnemyBullet} anchorX={0} width={600} height={width}>
      <GroundMark ref={mark} fill={fill} isStrip isForBody={isForBody} />
      <Sprite frame="load/prefab/ef/route" type="sliced" />
      <node name="fill" ref={fill} anchorX={0} width={300} height={width}>
        <Sprite frame={`${PICTURES}stripFill`} type="sliced" />
      </node>
    </node>
  );
}
