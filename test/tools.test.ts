import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { relative } from "node:path";
import { afterAll, expect, test } from "vitest";
import { Chance } from "../art/hand/chance";
import { draw } from "../tools/art/draw";
import { layOut } from "../tools/art/lay-out";

const folder = relative(".", mkdtempSync("built/test-"));
afterAll(() => rmSync(folder, { recursive: true }));

const drawFile = (name: string, content: string) => {
  const file = `${folder}/${name}`;
  writeFileSync(file, content);
  return draw({ file, bundle: "", folder: "signs/", key: "" });
};

test("pictures lie apart, within what a phone can hold, and none is lost", () => {
  const chance = new Chance(3);
  const side = (): number => Math.round(chance.between(8, 400));
  const boxes = Array.from({ length: 260 }, (_, id) => ({ id, width: side(), height: side() }));
  const sheets = layOut(boxes);
  const placed = sheets.flatMap(({ places }) => places.map(({ box }) => box.id));
  expect(placed.sort((a, b) => a - b)).toEqual(boxes.map(({ id }) => id));
  for (const { width, height, places } of sheets) {
    expect(Math.max(width, height)).toBeLessThanOrEqual(2048);
    const taken = new Uint8Array(width * height);
    for (const { box, x, y } of places) {
      for (let row = y; row < y + box.height; row++) {
        const line = taken.subarray(row * width + x, row * width + x + box.width);
        expect(line.length === box.width && !line.includes(1)).toBe(true);
        line.fill(1);
      }
    }
  }
  expect(() => layOut([{ width: 3000, height: 5 }])).toThrow("larger");
});

test("what is cut off around a drawing is remembered", async () => {
  const { cutouts } = await drawFile(
    "dot.svg",
    `<svg viewBox="-50 -50 100 100"><rect x="10" y="-30" width="20" height="40" fill="#b8402f"/></svg>`,
  );
  // at 1.15 pixels a unit, with a clear pixel on each side
  const [{ path, width, height, row, pixels }] = cutouts as [(typeof cutouts)[number]];
  expect({ path, width, height, row }).toEqual({
    path: "signs/dot",
    width: 25,
    height: 48,
    row: [1.15, 100, 100, 59.13, 19.13],
  });
  expect([...pixels.subarray((width + 1) * 4, (width + 2) * 4)]).toEqual([0xb8, 0x40, 0x2f, 255]);
});

test.each([
  ["an empty drawing", `{ width: 9, height: 9, svg: "" }`, "nothing is seen"],
  ["a broken drawing", `{ width: 9, height: 9, svg: "<rect" }`, "SVG"],
  ["edges that meet", `{ width: 9, height: 9, svg: "<rect width='9' height='9'/>", edges: [5, 0, 5, 0] }`, "edges"],
])("%s is reported with its file and name", async (name, picture, reason) => {
  const file = `${name.replaceAll(" ", "-")}.art.ts`;
  const drawing = drawFile(file, `export default { pictures: { odd: ${picture} } };`);
  await expect(drawing).rejects.toThrow(new RegExp(`${file}: picture "odd": .*${reason}`));
});
