import { Align, Picture, Text } from "#engine";
import { Board } from "../../Kelm_3_common/parts/Board";
import { Title } from "../../Kelm_3_common/parts/Title";

/** What stands on the island, from behind. */
const ISLANDS: Record<string, readonly { frame: string; x: number; scale: number; y?: number }[]> = {
  trial: [
    { frame: "scenery/pine", x: 150, scale: 0.9 },
    { frame: "scenery/tower", x: -20, scale: 0.88 },
    { frame: "scenery/bamboo", x: -160, scale: 0.8 },
  ],
};

interface Props {
  /** Name of the page whose place it keeps. */
  name: string;
  title: string;
  /** Its island. */
  place: string;
  /** What will be found there. */
  text: string;
}

/** Stands where a page is still to be built, and says what it will be: an island in the distance, and a board. */
export const UpcomingPage = ({ name, title, place, text }: Props) => (
  <node name={name}>
    <node name="distance">
      <Align top={100} bottom={320} centerX={0} />
      <Picture frame="ui/glow" y={40} width={700} height={640} color={0xffe9b0} opacity={190} />
      <Picture frame="scenery/ledge" y={-196} scale={1.12} />
      {ISLANDS[place]?.map(({ y = 0, ...thing }) => (
        <Picture {...thing} y={y - 140} anchorY={0} />
      ))}
    </node>
    <node name="sign">
      <Align bottom={72} centerX={0} />
      <Board width={620} height={290} y={145}>
        <Title y={134} text={title} width={400} />
        <Text text={text} y={10} width={520} overflow="wrap" fontSize={29} lineHeight={44} color={0x2a2320} />
        <Text text="正在筹备，敬请期待" y={-92} fontSize={24} color={0x7a6650} />
      </Board>
    </node>
  </node>
);
