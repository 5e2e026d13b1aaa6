import { Node, ref, scene } from "#engine";
import { PourBulletSceneManager } from "../../src/games/pourBullet/PourBulletSceneManager";
import { GameScene } from "../Kelm_3_common/parts/GameScene";

const place = ref(Node);

/** Empty until a level is placed on it. */
export default scene(
  <GameScene name="PourBullet">
    <PourBulletSceneManager place={place} />
    <node name="Canvas" ref={place} width={720} height={1280} />
  </GameScene>,
);
