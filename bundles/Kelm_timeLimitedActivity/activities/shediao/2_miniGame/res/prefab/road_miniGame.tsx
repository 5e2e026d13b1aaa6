import { Picture, prefab, ref } from "#engine";
import { StageButton } from "../../../../../../../src/activities/StageButton";
import { StageRow } from "../../../../../../../src/activities/StageRow";
import { Stage } from "../../../../../parts/Stage";

/** Where the targets stand by the road, from the first to the fifth. */
const STOPS = [
  [-214, -136],
  [0, -136],
  [214, -66],
  [56, 44],
  [-186, 84],
] as const;

const stages = STOPS.map(() => ref(StageButton));

/** Five targets by the road: hit, next, or still to come. */
export default prefab(
  <node name="road_miniGame">
    <StageRow stages={stages} />
    {STOPS.map(([x, y], i) => (
      <Stage
        ref={stages[i] as (typeof stages)[0]}
        name={`stage_${i + 1}`}
        x={x}
        y={y}
        width={150}
        height={170}
        foot={-52}
        title={{ y: -70, width: 206, height: 88, fontSize: 44 }}
        passed={
          <>
            <Picture frame="steppe/target_won" y={14} />
            <Picture frame="ui/check" x={46} y={52} scale={1.1} />
          </>
        }
        next={
          <>
            <Picture frame="ui/glow" y={20} width={340} height={340} color={0xfff3a8} />
            <Picture frame="ui/rays" y={24} width={280} height={280} opacity={150} />
            <Picture frame="steppe/target_next" y={20} scale={1.2} />
          </>
        }
        later={
          <>
            <Picture frame="steppe/target_locked" y={14} />
            <Picture frame="ui/lock" y={18} scale={0.86} />
          </>
        }
      />
    ))}
  </node>,
);
