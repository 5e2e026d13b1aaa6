import { CircleCollider, ClipPlayer, director, type Node, prefab, Sprite, scene } from "#engine";
import { Headless } from "#engine/headless";
import { PrefQuadTreeCollisionManager_Kelm } from "../../src/battle/collision/PrefQuadTreeCollisionManager_Kelm";
import { NodePoolManager } from "../../src/framework/pools/NodePoolManager";
import type { Benchmark } from "./benchmark";

const ENEMIES = 100;

const walk = {
  length: 0.4,
  loop: true,
  tracks: [
    {
      node: "body",
      field: "scaleY",
      keys: [
        [0, 1],
        [0.2, 0.9],
        [0.4, 1],
      ],
    },
  ],
} as const;

const enemy = prefab(
  <node group="enemy">
    <CircleCollider radius={30} offsetY={30} />
    <node name="shadow" width={80} height={30} opacity={90}>
      <Sprite />
    </node>
    <node name="actNode">
      <ClipPlayer clips={{ ani_walk: walk }} playOnLoad />
      <node name="body" width={100} height={120} anchorY={0}>
        <Sprite />
      </node>
    </node>
    <node name="bar" y={130} width={60} height={8}>
      <Sprite type="filled" />
    </node>
  </node>,
);

export default {
  name: "100 pooled enemies, attached and returned",
  limit: 0.5,
  async prepare() {
    const game = new Headless();
    director.contacts = new PrefQuadTreeCollisionManager_Kelm();
    director.contacts.enabled = true;
    const layer = await director.launch(scene());
    const pools = NodePoolManager.getInstance();
    pools.onInitNodePoolByPrefab("enemy", enemy, ENEMIES);
    let alive: Node[] = [];
    let fallen: Node[] = [];
    const frame = (): void => {
      [alive, fallen] = [fallen, alive];
      for (let i = 0; i < ENEMIES; i++) {
        const node = pools.getNodeNotNull("enemy") as Node;
        node.setPosition(50 * i, 0);
        layer.addChild(node);
        alive[i] = node;
      }
      game.stepNow();
      for (const node of fallen) pools.recoveryNode("enemy", node);
    };
    return { frame, close: () => game.close() };
  },
} satisfies Benchmark;
