import { Button, Label, type NodeProps, Picture, type Ref, ref, Sprite, Text } from "#engine";

const INKS = {
  red: { color: 0xfff6df, outline: 3, outlineColor: 0x7c2a20 },
  jade: { color: 0xf7fff2, outline: 3, outlineColor: 0x235447 },
  blue: { color: 0xf2faff, outline: 3, outlineColor: 0x1b3a58 },
  gold: { color: 0x4a2a12 },
  paper: { color: 0x2a2320 },
};

/** Between a button's edge and its words: they keep off the line that frames it, and get smaller if they must. */
const MARGIN = 24;

interface Props extends NodeProps {
  text: string;
  width: number;
  height: number;
  /** Red is for the one thing that matters most on a screen. */
  skin?: keyof typeof INKS;
  fontSize?: number;
  /** Moves the words aside, for a mark that stands beside them. */
  indent?: number;
  /** Moves the words up, for a line below them. */
  lift?: number;
  /** Stands for the words, for a button that changes them. */
  label?: Ref<Label>;
}

/** A button of lacquer with its words in brush script; its lowest 14 units are its side and its shadow. */
export const PushButton = ({
  text,
  skin = "red",
  fontSize = 40,
  indent = 0,
  lift = 0,
  label = ref(Label),
  children,
  ...place
}: Props) => {
  const face = ref(Sprite);
  const { width, height } = place;
  return (
    <node name={`btn_${skin}`} {...place}>
      <Picture ref={face} name="face" frame={`ui/btn_${skin}`} type="sliced" width={width} height={height} />
      <Button picture={face} words={label} pressedFrame={`ui/btn_${skin}_down`} offFrame="ui/btn_off" />
      <Text
        ref={label}
        name="label"
        x={indent}
        y={6 + lift}
        width={width - 2 * (MARGIN + Math.abs(indent))}
        overflow="shrink"
        text={text}
        font="brush"
        fontSize={fontSize}
        {...INKS[skin]}
      />
      {children}
    </node>
  );
};
