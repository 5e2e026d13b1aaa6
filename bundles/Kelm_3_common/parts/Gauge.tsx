import { type NodeProps, Picture, ProgressBar, type Ref, ref, Sprite } from "#engine";

interface Props extends Omit<NodeProps, "ref"> {
  ref: Ref<ProgressBar>;
  width: number;
  height: number;
  skin?: "gold" | "red" | "jade" | "blue";
  /** A share from 0 to 1. */
  progress?: number;
}

/** A bar in its bed, filled from the left. */
export function Gauge({ ref: gauge, width, height, skin = "gold", progress, ...place }: Props) {
  const bar = ref(Sprite);
  const edge = Math.round(height / 7);
  const full = width - 2 * edge;
  return (
    <node {...place}>
      <ProgressBar ref={gauge} bar={bar} fullWidth={full} progress={progress} />
      <Picture frame="ui/bar" type="sliced" width={width} height={height} />
      <Picture
        ref={bar}
        frame={`ui/bar_${skin}`}
        type="sliced"
        x={-full / 2}
        anchorX={0}
        width={full}
        height={height - 2 * edge}
      />
    </node>
  );
}
