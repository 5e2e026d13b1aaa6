import { prefab, ref, Sprite } from "#engine";
import { CoinShowNode_Kelm } from "../../../../../src/battle/arena/drops/CoinShowNode_Kelm";

const sprite = ref(Sprite);
const coins = [1, 2, 3].map((amount) => `load/prefab/dropItem/coin_${amount}`);

export default prefab(
  <node>
    <CoinShowNode_Kelm sprite={sprite} sfArr={coins} />
    <Sprite ref={sprite} frame={coins[0]} />
  </node>,
);
