import { ClipPlayer, Label, Node, type NodeProps, Picture, type Ref, ref, Sprite, Text } from "#engine";
import { BarRunner } from "../../../src/framework/waiting/BarRunner";
import { WeakLineWord } from "../../../src/framework/waiting/WeakLineWord";

interface Props extends NodeProps {
  /** Stands for a sprite that is as full as the bar shall be. */
  bar: Ref<Sprite>;
}

/** A bar that fills from the left while the hero runs along it. */
export const LoadingBar = ({ bar, children, ...place }: Props) => {
  const filling = ref(Sprite);
  const runner = ref(Node);
  const lbl_share = ref(Label);
  return (
    <node name="bar" {...place}>
      <BarRunner {...{ bar, filling, runner, lbl_share }} />
      <Picture frame="loading/bar" />
      <node name="progress">
        <Sprite ref={bar} type="filled" fillRange={0} />
      </node>
      <Picture ref={filling} name="filling" frame="loading/filling" type="filled" fillRange={0} />
      <Text ref={lbl_share} y={1} fontSize={24} color={0xfff8e6} outline={5} />
      <node name="runner" ref={runner} y={6} scale={0.42}>
        <Picture name="hero" anchorY={0} y={-25}>
          <ClipPlayer clipSet="loading/runner" playOnLoad />
        </Picture>
      </node>
      <Text
        name="weakLine"
        y={150}
        width={680}
        overflow="shrink"
        text="网络不太稳定，正在努力加载…"
        fontSize={28}
        color={0xfff1d0}
        outline={5}
        opacity={0}
      >
        <WeakLineWord />
      </Text>
      {children}
    </node>
  );
};
