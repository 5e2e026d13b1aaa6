import { type NodeProps, Picture, type Ref, type Sprite } from "#engine";

interface Props extends Omit<NodeProps, "ref"> {
  /** Its ring, which has the colour of what is shown on it. */
  ref?: Ref<Sprite>;
}

/** The pale disc behind a card's picture. */
export const Medal = ({ ref: ring, color, ...place }: Props) => (
  <node name="medal" {...place}>
    <Picture name="ring" ref={ring} frame="ui/medal" color={color} />
    <Picture frame="ui/disc" width={122} height={122} color={0xfffaf0} opacity={190} />
  </node>
);
