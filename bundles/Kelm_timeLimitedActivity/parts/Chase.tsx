import { BlockInput, Node, type NodeProps, Picture, type Ref, ref, Skeleton } from "#engine";
import { Eagle as Flight } from "../../../src/activities/Eagle";
import { Hunter as Archer } from "../../../src/activities/Hunter";

type Place = Pick<NodeProps, "x" | "y" | "scale">;

/** Height and size of the eagle's wings and of his body: a tap there is none on the sky. */
const SOLID = [
  [48, 510, 176],
  [-80, 120, 140],
] as const;

/** The great eagle before the sun. */
export function Eagle({ ref: eagle = ref(Flight), ...place }: Place & { ref?: Ref<Flight> }) {
  const [body, arrow] = [ref(Node), ref(Node)];
  const wings = [ref(Node), ref(Node)];
  return (
    <node name="eagle" {...place}>
      <Flight ref={eagle} {...{ body, wings, arrow }} />
      {SOLID.map(([y, width, height]) => (
        <node {...{ y, width, height }}>
          <BlockInput />
        </node>
      ))}
      <node name="arrow" ref={arrow} angle={15}>
        <Picture frame="steppe/arrow" />
      </node>
      <node ref={body}>
        <Picture frame="steppe/eagle_back" />
        {wings.map((wing, i) => (
          <node ref={wing}>
            <Picture frame="steppe/eagle_wing" scaleX={i === 0 ? 1 : -1} />
          </node>
        ))}
        <Picture frame="steppe/eagle_front" />
      </node>
    </node>
  );
}

/** The hero on his cliff, who hunts the eagle. */
export function Hunter({ eagle, ...place }: Place & { eagle: Ref<Flight> }) {
  const archer = ref(Skeleton);
  return (
    <node name="hunter" {...place}>
      <Archer {...{ archer, eagle }} />
      <Picture frame="steppe/cliff" x={-120} y={-120}>
        <BlockInput />
      </Picture>
      <node name="archer" x={-4} y={-68} width={230} height={250} anchorY={0} scale={0.785} angle={15}>
        <BlockInput />
        <Skeleton ref={archer} figure="hunt/archer" defaultClip="idle" />
      </node>
    </node>
  );
}
