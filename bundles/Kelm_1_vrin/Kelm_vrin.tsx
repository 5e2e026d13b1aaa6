import { Canvas, Node, ref, scene } from "#engine";
import { GameManager_Kelm } from "../../src/battle/arena/GameManager_Kelm";
import { LC_VRIN_Kelm } from "../../src/battle/arena/LC_VRIN_Kelm";
import { BattleWorld } from "../Kelm_2_commonGame/parts/BattleWorld";
import { GamingUI } from "../Kelm_2_commonGame/parts/hud/GamingUI";
import { Overlays } from "../Kelm_3_common/parts/Overlays";

const gameNode = ref(Node);
const gameManager = ref(GameManager_Kelm);

export default scene(
  <node name="Kelm_vrin">
    <Canvas />
    <LC_VRIN_Kelm gameNode={gameNode} gameManager={gameManager} />
    <BattleWorld gameNode={gameNode} gameManager={gameManager} />
    <node name="uiNode">
      <GamingUI />
      <Overlays />
    </node>
  </node>,
);
