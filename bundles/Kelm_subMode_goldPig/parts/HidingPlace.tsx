import { type NodeProps, Picture, Text } from "#engine";

/** He counts with his eyes shut. */
export const HidingPlace = (place: NodeProps) => (
  <node name="hiding" {...place}>
    <Picture frame="scenes/hiding" scale={0.95} />
    <Picture frame="ui/bubble" type="sliced" x={-196} y={148} width={196} height={62}>
      <Picture frame="ui/bubble_tip" y={-39} />
      <Text text="三…二…一…" y={1} fontSize={30} color={0x2a2320} />
    </Picture>
  </node>
);
