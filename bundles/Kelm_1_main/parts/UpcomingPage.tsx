import { Picture, Text } from "#engine";
import { Board } from "../../Kelm_3_common/parts/Board";
import { Title } from "../../Kelm_3_common/parts/Title";

interface Props {
  /** Name of the page whose place it keeps. */
  name: string;
  title: string;
  sign: string;
  /** What will be found there. */
  text: string;
}

/** Stands where a page is still to be built, and says what it will be. */
export const UpcomingPage = ({ name, title, sign, text }: Props) => (
  <node name={name}>
    <Board width={580} height={560} y={10}>
      <Title y={268} text={title} width={400} />
      <Picture frame="ui/glow" y={76} width={420} height={380} color={0xffe27a} opacity={200} />
      <Picture frame="ui/medal" y={76} width={230} height={230} color={0xb8402f} />
      <Picture frame={`ui/icon/${sign}`} y={78} width={140} height={140} />
      <Text text={text} y={-112} width={460} overflow="wrap" fontSize={29} lineHeight={46} color={0x2a2320} />
      <Text text="正在筹备，敬请期待" y={-212} fontSize={24} color={0x7a6650} />
    </Board>
  </node>
);
