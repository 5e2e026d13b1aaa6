import { afterEach, expect, test } from "vitest";
import { GamingData_Kelm as Data } from "../../src/data/GamingData_Kelm";
import { Battle } from "./harness";

let battle: Battle;
afterEach(() => battle.close());

test("a battle runs", async () => {
  battle = await Battle.start({ pilot: { steer: () => ({ x: 1, y: 0 }) } });
  await battle.seconds(2);
  expect(Data.PlayerNode.x).toBeGreaterThan(900);
});
