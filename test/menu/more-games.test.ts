import { afterEach, expect, test } from "vitest";
import { Visit } from "./visit";

let visit: Visit;
afterEach(() => visit.close());

test("who taps a small game twice sees its levels, and a tap beside them leads back to the games", async () => {
  visit = await Visit.begin();
  const { game } = visit;
  const page = (): string => ["selectPlay", "selectLevel"].filter((name) => visit.has(name)).join();
  await visit.tap("btn_morePlay");
  await game.until(() => visit.has("dia_MorePlay"), "the small games");
  await game.seconds(1);

  for (const booth of ["MorePlay2_diaozidan", "MorePlay3_mishixiaochu", "MorePlay5_tulong"]) {
    const { worldX, worldY } = visit.find(booth);
    await game.tap(worldX, worldY);
    await game.seconds(0.4);
    await game.tap(worldX, worldY);
    await game.seconds(1);
    expect([booth, page()]).toEqual([booth, "selectLevel"]);

    await game.tap(300, -560);
    await game.seconds(1);
    expect([booth, page()]).toEqual([booth, "selectPlay"]);
  }
});
