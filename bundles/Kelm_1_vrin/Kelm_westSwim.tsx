import { Node, ref, scene } from "#engine";
import { GameManager_Kelm } from "../../src/battle/arena/GameManager_Kelm";
import { LC_WestSwim_Kelm } from "../../src/battle/journey/LC_WestSwim_Kelm";
import { BattleWorld } from "../Kelm_2_commonGame/parts/BattleWorld";
import { GamingUI } from "../Kelm_2_commonGame/parts/hud/GamingUI";
import { GameScene } from "../Kelm_3_common/parts/GameScene";

const gameNode = ref(Node);
const gameManager = ref(GameManager_Kelm);

export default scene(
  <GameScene name="Kelm_westSwim">
    <LC_WestSwim_Kelm gameNode={gameNode} gameManager={gameManager} />
    <BattleWorld gameNode={gameNode} gameManager={gameManager} hero="battle/greatSage" />
    <node name="uiNode">
      <GamingUI />
    </node>
  </GameScene>,
);
