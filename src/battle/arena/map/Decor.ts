import { Component, Node, Sprite } from "#engine";
import { GamingData_Kelm } from "../../../data/GamingData_Kelm";
import type { Daylight } from "./Daylight";
import { GroundCover } from "./GroundCover";
import { Landmark } from "./Landmark";
import { keyOf, picturesOf, type Scenery, sceneries } from "./sceneries";
import type { Layer } from "./weather";

/** Layers repeat after so many units, which is more than any screen shows. */
const WIDTH = 3300;
const HEIGHT = 4900;
/** Seconds for which a colour of the light lasts. */
const HOUR = 150;
/** More than any layer has, so that no two chapters are laid out alike. */
const MANY = 1000;
/** What is close to the eye passes by so much faster than the ground. */
const NEARNESS = 0.35;
/** Tiles from left to right; two by two make one picture. */
const SIDE = 4;

/** Lays the ground of a map, and dresses it for the battle that is fought there. */
export class Decor extends Component {
  /** Folder of the ground that the map has by itself. */
  place!: string;
  /** Into which colour the ground sinks towards the edges of the screen: its own, but deep. */
  vignette!: number;
  /** Without one the map is seen as it is. */
  scenery: Scenery | null = null;
  daylight!: Daylight;
  tiles!: Node;
  /** What covers any ground: their pictures are the same everywhere but for the colours. */
  covers!: readonly GroundCover[];
  /** What lies only on the ground of this map. */
  strewn!: Node;
  /** What the wind carries as long as the scenery has nothing else. */
  motes!: Node;
  things!: Node;
  air!: Node;
  /** What passes between the fight and whoever looks at it; the arena puts it there. */
  readonly near = new Node("near");

  /** Keys of pictures that have to be there before it is seen; with each comes the rest of its kind. */
  get pictures(): string[] {
    const { place, scenery } = this;
    return scenery ? picturesOf(scenery, place) : [keyOf(place, "ground_0")];
  }

  override onLoad(): void {
    const { scenery, place } = this;
    const first = scenery ? MANY * sceneries.indexOf(scenery) : 0;
    this.lay(scenery?.ground ?? place, first);
    if (!scenery) return;
    const { light, ground, things, air, near } = scenery;
    this.daylight.hours = light;
    this.daylight.hour = HOUR;
    this.strewn.active = !ground;
    this.motes.active = !air;
    spread(this.things, first, things);
    spread(this.air, first, air);
    spread(this.near, first, near, NEARNESS);
  }

  /** What stands in the arena is there by now. */
  override onEnable(): void {
    const standing = this.scenery?.standing ?? {};
    for (const node of GamingData_Kelm.GameObjNode.children) {
      const frame = standing[node.name];
      if (frame) node.getComponent(Landmark)?.wear(keyOf(frame));
    }
  }

  private lay(ground: string, first: number): void {
    for (const [i, tile] of this.tiles.getComponentsInChildren(Sprite).entries()) {
      tile.frame = keyOf(ground, `ground_${(i % 2) + 2 * (Math.floor(i / SIDE) % 2)}`);
    }
    for (const cover of this.covers) {
      cover.frames = cover.frames.map((name) => keyOf(ground, name));
      cover.first = first;
    }
  }
}

function spread(parent: Node, first: number, layers: readonly Layer[] = [], nearness = 0): void {
  for (const { frames, opacity = 255, ...looks } of layers) {
    const node = new Node();
    node.width = WIDTH;
    node.height = HEIGHT;
    node.opacity = opacity;
    const all: Partial<GroundCover> = { frames: frames.map((frame) => keyOf(frame)), first, nearness, ...looks };
    Object.assign(node.addComponent(GroundCover), all);
    parent.addChild(node);
  }
}
