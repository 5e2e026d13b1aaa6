import { Node, ref, scene } from "#engine";
import { GameManager_Kelm } from "../../src/battle/arena/GameManager_Kelm";
import { LC_Trial_Kelm } from "../../src/trial/LC_Trial_Kelm";
import { BattleWorld } from "../Kelm_2_commonGame/parts/BattleWorld";
import { GameScene } from "../Kelm_3_common/parts/GameScene";
import { TrialDia } from "./parts/TrialDia";

const gameNode = ref(Node);
const gameManager = ref(GameManager_Kelm);

export default scene(
  <GameScene name="Kelm_trial">
    <LC_Trial_Kelm gameNode={gameNode} gameManager={gameManager} />
    <BattleWorld gameNode={gameNode} gameManager={gameManager} />
    <node name="uiNode">
      <TrialDia />
    </node>
  </GameScene>,
);
