import { CircleCollider, Node, type NodeProps, ref } from "#engine";
import { GroundMark } from "../../../../../../src/battle/enemies/bullets/GroundMark";
import { Runner } from "../../../../../../src/battle/enemies/bullets/Runner";
import { Config_Kelm as Config } from "../../../../../../src/data/Config_Kelm";
import { Strip } from "../../../../parts/GroundMark";
import { OnMark } from "./OnMark";

interface Props {
  /** Of the way, on which nobody should stand. */
  width: number;
  /** px/s */
  speed: number;
  /** Whoever comes along it, looking to the right, his feet on the origin. */
  children: NodeProps["children"];
}

/** Runs across the arena. */
export function Rushing({ width, speed, children }: Props) {
  const way = ref(GroundMark);
  const body = ref(Node);
  const collider = ref(CircleCollider);
  return (
    <node group={Config.STR_NodeGroup_EnemyBullet}>
      <OnMark ref={collider} radius={width / 2} />
      <Runner moveSpeed={speed} {...{ way, body, collider }} />
      <Strip name="way" ref={way} width={width} isForBody={false} />
      <node name="body" ref={body}>
        {children}
      </node>
    </node>
  );
}
