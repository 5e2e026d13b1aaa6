import { afterEach, beforeEach, expect, test } from "vitest";
import { director, type Node, prefab, scene } from "#engine";
import { Headless } from "#engine/headless";
import { DelegateManager_Kelm as Messages } from "../../src/framework/messages/DelegateManager_Kelm";
import { NodePoolManager } from "../../src/framework/pools/NodePoolManager";
import { BackpackItemNode_BP_Kelm } from "../../src/trial/hud/BackpackItemNode_BP_Kelm";

let game: Headless;
let bar: Node;

beforeEach(async () => {
  game = new Headless();
  const icon = prefab(<node width={100} height={100} />);
  await director.launch(
    scene(
      <node name="bar">
        <BackpackItemNode_BP_Kelm itemPrefab={icon} />
      </node>,
    ),
  );
  bar = director.scene?.find("bar") as Node;
});
afterEach(() => {
  game.close();
  NodePoolManager.getInstance().clearAll();
});

test.each([
  [1, 1, [[0, 0]]],
  [
    3,
    1,
    [
      [-110, 0],
      [0, 0],
      [110, 0],
    ],
  ],
  [
    7,
    48 / 70,
    [
      [-235.7, 0],
      [-157.1, 0],
    ],
  ],
  [
    9,
    48 / 70,
    [
      [-235.7, 78.6],
      [-157.1, 78.6],
    ],
  ],
])("%i weapons at work find room", async (count, scale, places) => {
  for (let i = 0; i < count; i++) Messages.onCreateWorkingBackpackItemNode.executeDelegates(() => {});
  await game.step(2);
  expect(bar.children).toHaveLength(count);
  expect(bar.children[0]?.scale).toBeCloseTo(scale);
  for (const [i, [x = 0, y = 0]] of places.entries()) {
    expect(bar.children[i]?.x).toBeCloseTo(x, 0);
    expect(bar.children[i]?.y).toBeCloseTo(y, 0);
  }
});
