import { Node, type NodeProps, Picture, type Ref, ref } from "#engine";
import { SkillStarNode_Kelm } from "../../../../src/battle/hud/SkillStarNode_Kelm";

interface Props extends Omit<NodeProps, "ref"> {
  ref: Ref<SkillStarNode_Kelm>;
  /** Between the middles of two stars. */
  pitch?: number;
  size?: number;
}

const PLACES = [0, 1, 2, 3, 4];

/** Five stars in a row. */
export function Stars({ ref: row, pitch = 31, size = 34, ...place }: Props) {
  const stars = PLACES.map(() => ref(Node));
  const backs = PLACES.map(() => ref(Node));
  const at = (i: number) => ({ x: (i - 2) * pitch, width: size, height: size });
  return (
    <node name="starNode" {...place}>
      <SkillStarNode_Kelm ref={row} stars={stars} backs={backs} />
      <node name="bg">
        {backs.map((back, i) => (
          <node ref={back} {...at(i)}>
            <Picture frame="ui/star_off" width={size} height={size} />
          </node>
        ))}
      </node>
      <node name="curr">
        {stars.map((star, i) => (
          <node ref={star} {...at(i)}>
            <Picture frame="ui/star" width={size} height={size} />
          </node>
        ))}
      </node>
    </node>
  );
}
