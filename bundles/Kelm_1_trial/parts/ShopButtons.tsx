import { Label, Node, Picture, type Ref, ref, Text } from "#engine";
import type { GoodsShelf } from "../../../src/trial/packView/GoodsShelf";
import type { Hand } from "../../../src/trial/packView/Hand";
import { Shop } from "../../../src/trial/packView/Shop";
import { PushButton } from "../../Kelm_3_common/parts/PushButton";

interface Props {
  shop: Ref<Shop>;
  hand: Ref<Hand>;
  shelf: Ref<GoodsShelf>;
  btn_continue: Ref<Node>;
  btnNode1: Ref<Node>;
}

/** A new shelf, a better one for a video, and the way into the fight. */
export function ShopButtons({ shop, hand, shelf, btn_continue, btnNode1 }: Props) {
  const btn_refresh = ref(Node);
  const lbl_refresh = ref(Label);
  const btn_videoRefresh = ref(Node);
  const coinNode = ref(Node);
  const lbl_refreshCoinCount = ref(Label);
  return (
    <node name="btnNode1" ref={btnNode1}>
      <Shop
        ref={shop}
        {...{ hand, shelf, btn_refresh, lbl_refresh, btn_videoRefresh, coinNode, lbl_refreshCoinCount }}
      />
      <PushButton
        name="btn_refresh"
        ref={btn_refresh}
        label={lbl_refresh}
        x={-280}
        width={136}
        height={108}
        text="刷新"
        skin="paper"
        fontSize={36}
      >
        <node name="coinNode" ref={coinNode} y={-16}>
          <Picture frame="ui/tag" type="sliced" width={96} height={40} />
          <Picture frame="bp/coin" x={-26} scale={0.36} />
          <Text name="lbl_refreshCoinCount" ref={lbl_refreshCoinCount} x={16} fontSize={28} />
        </node>
      </PushButton>
      <PushButton
        name="btn_videoRefresh"
        ref={btn_videoRefresh}
        x={-72}
        width={264}
        height={108}
        text="刷新"
        skin="paper"
        fontSize={36}
        lift={18}
        indent={26}
      >
        <Picture frame="ui/film" x={-42} y={24} scale={0.8} />
        <Text text="(高概率得2级装备)" y={-16} fontSize={24} color={0x7c2a20} />
      </PushButton>
      <PushButton name="btn_continue" ref={btn_continue} x={208} width={280} height={120} text="开 战" fontSize={62} />
    </node>
  );
}
