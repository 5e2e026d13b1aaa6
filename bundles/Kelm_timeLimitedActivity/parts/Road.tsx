import { Button, Node, type NodeProps, Picture, type Prefab, type Ref, ref, ScrollView, Sprite, Text } from "#engine";
import type { StagePage } from "../../../src/activities/StagePage";
import { Broad } from "../../../src/framework/widgets/Broad";
import { HORIZON, Sky } from "./Sky";
import { Window } from "./Window";

interface Props {
  ref: Ref<StagePage>;
  type: new () => StagePage;
  page: number;
  row: Prefab;
  ground: string;
  pitch: number;
  before: number;
  behind: number;
  lead?: number;
  /** Who is seen before the sky. */
  children: NodeProps["children"];
}

/** A road of stages that leads towards the horizon, and a chest with the rewards of its quests. */
export function Road({ ref: road, type: Page, ground: frame, children, ...fields }: Props) {
  const [content, reward, redPoint] = [ref(Node), ref(Node), ref(Node)];
  const ground = ref(Sprite);
  const scroll = ref(ScrollView);
  return (
    <node name={`page${fields.page}`}>
      <Page ref={road} {...fields} {...{ scroll, content, ground, reward, redPoint }} />
      <Window ref={scroll} content={content} top={HORIZON - 10} width={1080}>
        <node name="content" ref={content} width={960} anchorY={0}>
          <Picture ref={ground} frame={frame} type="tiled" width={960} anchorY={0}>
            <Broad />
          </Picture>
        </node>
      </Window>
      <Sky>
        {children}
        <node name="reward" ref={reward} x={296} y={-426} width={110} height={130}>
          <Button />
          <Picture frame="ui/round" width={104} height={104} />
          <Picture frame="ui/icon/chest" y={6} width={74} height={74} />
          <Text text="任务" y={-48} fontSize={28} color={0xfff6df} outline={6} />
          <node name="redPoint" ref={redPoint} x={40} y={40}>
            <Picture frame="ui/dot" />
          </node>
        </node>
      </Sky>
    </node>
  );
}
