import { expect, test } from "vitest";
import type { Art } from "../../art/hand/picture";
import { placeArt } from "../../art/hand/picture";
import { Pose } from "../../src/engine/anim/pose";
import { Rig } from "../../src/engine/anim/rig";

const files = import.meta.glob<Art>("../../bundles/**/{enemy,playerSkin}/**/*.art.ts", {
  eager: true,
  import: "default",
});
const arts = Object.entries(files).map(
  ([file, art]) => [file.slice(file.lastIndexOf("/") + 1), placeArt(art, "here/")] as const,
);

test.each(arts)("%s shows only pictures that it has, in every clip", (_, { pictures, clips, skeletons }) => {
  for (const set of Object.values(clips)) {
    for (const { tracks, length } of Object.values(set)) {
      for (const [time, path] of tracks.flatMap(({ keys }) => keys)) {
        expect(pictures).toHaveProperty([path as string]);
        expect(time).toBeLessThan(length);
      }
    }
  }
  for (const source of Object.values(skeletons)) {
    const rig = new Rig(source);
    const pose = new Pose(rig);
    for (const clip of rig.clips) {
      for (let time = 0; time < clip.length; time += 0.1) {
        pose.reset();
        pose.apply(clip, time);
        for (const path of pose.frames) if (path) expect(pictures).toHaveProperty([path]);
        expect([...pose.order].sort((a, b) => a - b)).toEqual([...rig.slotOrder]);
      }
    }
  }
});

test("the hero's blows last until his weapons have fired", () => {
  const hero = arts.find(([file]) => file === "jiumozhi.art.ts")?.[1].skeletons["here/jiumozhi"];
  const lengths = Object.fromEntries(Object.entries(hero?.clips ?? {}).map(([name, { length }]) => [name, length]));
  expect(Object.keys(lengths)).toEqual(expect.arrayContaining(["idle", "walk", "idle-d", "walk-d"]));
  expect(lengths.atk).toBeGreaterThanOrEqual(1.5);
  expect(lengths["atk-shabao"]).toBeGreaterThanOrEqual(1.3);
});
