import { type Node, type Tween, tween, type Vec2 } from "#engine";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { Landmark } from "../map/Landmark";

/** Milliseconds in which many things that arrive together are heard as one. */
export const SOUND_GAP = 50;

const HOP = 0.5;
/** Where a thing is let go, over the place on which it comes down. */
const HEIGHT = 100;
const ARC = [
  { x: 0, y: 200 },
  { x: 0, y: 200 },
  { x: 0, y: -HEIGHT },
] as const;
const SPIN = 0.4;
const BOB = 5;
const BOB_TIME = 0.2;

/** Puts a thing into the battle, from where a hop takes it to its place, or beside what would hide it there. */
export function letGo(node: Node, at: Vec2): void {
  const { x, y } = Landmark.besides(at);
  node.setPosition(x, y + HEIGHT);
  Data.GameObjNode.addChild(node);
}

/** Lets a thing jump out onto the ground, as often as it is started. */
export const hop = (node: Node, onLanded: () => void = () => {}): Tween<Node> =>
  tween(node).pathBy(HOP, ARC).call(onLanded);

/** Turns a thing round twice while it comes down. */
export const spin = (node: Node): Tween<Node> => tween(node).to(SPIN, { angle: 720 });

/** Lets a thing rise and sink a little for as long as it is there. */
export function bob(node: Node): void {
  node.y = 0;
  tween(node)
    .repeatForever(tween(node).by(BOB_TIME, { y: BOB }).by(BOB_TIME, { y: -BOB }))
    .start();
}
