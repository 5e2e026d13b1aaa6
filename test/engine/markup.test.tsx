import { expect, test, vi } from "vitest";
import { Component, instantiate, Label, Node, openFields, prefab, ref, type Spec, Sprite, Text } from "#engine";

class Eye extends Component {}

class Face extends Component {
  board!: Node;
  title: Label | null = null;
  eyes: Eye[] = [];
  size = 3;
}

/** The type check fails if it accepts any of these. */
const refused: readonly (() => Spec)[] = [
  // @ts-expect-error: no such field
  () => <Face colour={4} />,
  // @ts-expect-error: a number is wanted
  () => <Face size="4" />,
  // @ts-expect-error: a label is wanted
  () => <Face title={ref(Sprite)} />,
  // @ts-expect-error: only the ref of a face can stand for a face
  () => <Face ref={ref(Label)} />,
  // @ts-expect-error: life-cycle steps are no fields
  () => <Face onLoad={() => {}} />,
  // @ts-expect-error: no such field of a node
  () => <node colour={4} />,
  // @ts-expect-error: neither the node nor its label has it
  () => <Text words="江湖" />,
];

test("an instance has its parts in the fields that asked for them", () => {
  const board = ref(Node);
  const eyes = [ref(Eye), ref(Eye)];
  const face = prefab(
    <node name="face">
      <Face board={board} eyes={eyes} size={4} />
      <node name="board" ref={board}>
        {eyes.map((eye) => (
          <Eye ref={eye} />
        ))}
      </node>
    </node>,
  );
  const [one, two] = [instantiate(face), instantiate(face)].map((node) => node.getComponent(Face)) as [Face, Face];
  expect([one.board.name, one.eyes.map((eye) => eye.node === one.board), one.size]).toEqual(["board", [true, true], 4]);
  expect(two.board).not.toBe(one.board);
});

test("a field that was forgotten is found, and so is one whose part is missing", () => {
  const forgetful = prefab(
    <node>
      <Face />
      <Face board={ref(Node)} />
    </node>,
  );
  expect(openFields(instantiate(forgetful))).toEqual(["Face.board", "Face.board"]);
});

test("a field that does not exist is named once, and the rest of the prefab is built", () => {
  const complaints = vi.spyOn(console, "error").mockImplementation(() => {});
  const misspelt = prefab(
    <node>
      {refused[0]?.()}
      <Face size={4} />
    </node>,
  );
  for (let i = 0; i < 3; i++) expect(instantiate(misspelt).getComponents(Face)).toHaveLength(2);
  expect(complaints.mock.calls).toEqual([['Face has no field "colour"']]);
  complaints.mockRestore();
});
