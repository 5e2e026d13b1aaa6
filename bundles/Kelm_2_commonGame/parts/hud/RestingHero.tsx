import { Node, Picture, type Ref, ref, Skeleton } from "#engine";
import { AsHero } from "../../../../src/battle/hud/AsHero";
import { Ani_ScaleForever } from "../../../../src/framework/widgets/Ani_ScaleForever";
import { TipsNode_Kelm } from "../../../../src/menu/widgets/TipsNode_Kelm";
import { PushButton } from "../../../Kelm_3_common/parts/PushButton";
import { SettingButton } from "../../../Kelm_3_common/parts/SettingButton";

interface Props {
  btn_continue: Ref<Node>;
  btn_backStart: Ref<Node>;
}

const figure = ref(Skeleton);
const picture = ref(Node);

/** The hero takes a rest in the light of the moon, until the player goes on, or home. */
export const RestingHero = ({ btn_continue, btn_backStart }: Props) => (
  <node name="resting">
    <AsHero {...{ figure, picture }} />
    <Picture name="moon" frame="load/hud/moon" x={4} y={-186}>
      <TipsNode_Kelm />
    </Picture>
    <Picture name="sword" frame="load/hud/sword" x={128} y={-256} />
    <Picture name="gourd" frame="load/sf/item/103" x={-150} y={-286} width={84} height={84} />
    <node ref={picture}>
      <Picture name="hero" frame="load/hud/rest" y={-334} anchorY={0} scale={1.06}>
        <Ani_ScaleForever minScale={0.985} maxScale={1.01} duration={1.6} />
      </Picture>
    </node>
    <node y={-318}>
      <Skeleton ref={figure} defaultClip="idle" />
    </node>
    <PushButton
      name="btn_continue"
      ref={btn_continue}
      y={-386}
      width={408}
      height={134}
      text="继续游戏"
      fontSize={60}
    />
    <PushButton
      name="btn_backStart"
      ref={btn_backStart}
      y={-526}
      width={290}
      height={98}
      text="退出游戏"
      skin="paper"
    />
    <SettingButton x={224} y={-522} scale={1.2} />
  </node>
);
