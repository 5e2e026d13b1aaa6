import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { assets, instantiate, Picture, Prefab, prefab, Sprite } from "#engine";

const row = [0, 0, 0, 10, 10, 1, 10, 10, 0, 0] as const;
const inn = {
  files: { "./rooms/bed.tsx": prefab(<node />) },
  art: { textures: [{ file: "t", width: 1, height: 1 }], frames: { lamp: row }, clips: {}, skeletons: {} },
};

beforeEach(() => assets.register({ inn: async () => inn }));
afterEach(() => {
  assets.beforeLoad = null;
  assets.releaseBundle("inn");
});

test("a load can wait or fail, and be tried again; what is there can be had at once", async () => {
  assets.beforeLoad = () => {
    throw new Error("no network");
  };
  await expect(assets.loadBundle("inn")).rejects.toThrow("no network");
  assets.beforeLoad = null;
  const bundle = await assets.loadBundle("inn");

  let arrive = (): void => {};
  assets.beforeLoad = () =>
    new Promise((resolve) => {
      arrive = resolve;
    });
  const coming = bundle.load("rooms/bed", Prefab);
  await Promise.resolve();
  expect(bundle.get("rooms/bed", Prefab)).toBeNull();
  arrive();
  const bed = await coming;
  expect([bundle.get("rooms/bed", Prefab), instantiate(bed).name]).toEqual([bed, "bed"]);
});

test("what does not exist is named, and the game goes on without it", async () => {
  await expect(assets.loadBundle("tavern")).rejects.toThrow('There is no bundle "tavern"');
  const bundle = await assets.loadBundle("inn");
  await expect(bundle.load("rooms/bath", Prefab)).rejects.toThrow('Bundle "inn" has no Prefab "rooms/bath"');

  const complaints = vi.spyOn(console, "error").mockImplementation(() => {});
  const wall = prefab(
    <node>
      <Picture frame="lamb" />
      <Picture frame="lamp" />
    </node>,
  );
  const pictures = [instantiate(wall), instantiate(wall)].flatMap((node) => node.getComponentsInChildren(Sprite));
  expect(pictures.map(({ frame }) => frame)).toEqual(["", "lamp", "", "lamp"]);
  expect(complaints.mock.calls).toEqual([['No loaded bundle has the SpriteFrame "lamb"']]);
  complaints.mockRestore();
});
