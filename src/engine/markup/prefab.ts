import { complain } from "../core/complain";
import { Component } from "../core/component";
import { Node } from "../core/node";
import type { NodeProps, Ref, Spec } from "../jsx-runtime";

/** A tree of nodes with their components, ready to be built as often as wanted. Its bundle gives it the file's name. */
export class Prefab {
  name = "";

  constructor(readonly root: Spec) {
    if (root.kind !== "node") throw new Error("A prefab begins with a <node>");
  }
}

/** The nodes of a scene, in the order in which they load. */
export class SceneAsset {
  name = "";

  constructor(readonly roots: readonly Spec[]) {}
}

export const prefab = (root: Spec): Prefab => new Prefab(root);
export const scene = (...roots: Spec[]): SceneAsset => new SceneAsset(roots);

/** Builds a prefab: a node that belongs nowhere yet and has loaded nothing. */
export function instantiate(from: Prefab): Node {
  const node = build([from.root])[0] as Node;
  if (from.name) node.name = from.name;
  return node;
}

/** All parts first, then their fields, so that a field may name any part of the tree. */
export function build(specs: readonly Spec[]): Node[] {
  const parts = new Map<unknown, Node | Component>();
  const open: [object, object][] = [];
  const make = (spec: Spec): Node => {
    if (spec.kind !== "node") throw new Error(`<${spec.type.name}> stands where a <node> is wanted`);
    const node = new Node();
    if (spec.ref) parts.set(spec.ref, node);
    open.push([node, spec.props]);
    for (const child of spec.children) {
      if (child.kind === "node") {
        node.addChild(make(child));
        continue;
      }
      const component = new child.type();
      if (child.ref) parts.set(child.ref, component);
      open.push([component, child.props]);
      node.attach(component);
    }
    return node;
  };
  const nodes = specs.map(make);
  for (const [part, props] of open) fill(part, props, parts);
  return nodes;
}

function fill(part: object, props: object, parts: ReadonlyMap<unknown, unknown>): void {
  const resolve = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(resolve);
    return parts.get(value) ?? value;
  };
  for (const [key, value] of Object.entries(props)) {
    if (value === undefined) continue;
    if (key in part) (part as Record<string, unknown>)[key] = resolve(value);
    else complain(`${nameOf(part)} has no field "${key}"`);
  }
}

const nameOf = (part: object): string => (part instanceof Node ? `<node name="${part.name}">` : part.constructor.name);

/** Fields of a freshly built tree that its markup had to set and did not, as "Class.field". */
export function openFields(root: Node): string[] {
  const found: string[] = [];
  for (const component of root.getComponentsInChildren(Component)) {
    for (const [field, value] of Object.entries(component)) {
      if (value === undefined || isRef(value)) found.push(`${component.constructor.name}.${field}`);
    }
  }
  return found;
}

/** A ref that no part of the tree carries stays in the field as it is. */
const isRef = (value: unknown): value is Ref<unknown> =>
  typeof value === "object" && value !== null && (value as { isRef?: boolean }).isRef === true;

export type { NodeProps };
