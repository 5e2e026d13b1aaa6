import { Component, Node, Sprite } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { GamingData_Kelm } from "../../../data/GamingData_Kelm";
import { GameManager_Kelm } from "../GameManager_Kelm";
import type { Daylight } from "./Daylight";
import { GroundCover } from "./GroundCover";
import { Landmark } from "./Landmark";
import { type Scenery, sceneries } from "./sceneries";
import type { Layer } from "./weather";

/** Layers repeat after so many units, which is more than any screen shows. */
const WIDTH = 3300;
const HEIGHT = 4900;
/** More than any layer has, so that no two chapters are laid out alike. */
const MANY = 1000;
/** What is close to the eye passes by so much faster than the ground. */
const NEARNESS = 0.35;

/** Dresses a map for the battle that is fought on it. */
export class Decor extends Component {
  /** Without one the map is seen as it is. */
  scenery: Scenery | null = null;
  daylight!: Daylight;
  tiles!: Node;
  /** What covers any ground, in its own colours. */
  covers!: readonly GroundCover[];
  /** What lies only on the ground of this map. */
  strewn!: Node;
  /** What the wind carries as long as the scenery has nothing else. */
  motes!: Node;
  things!: Node;
  air!: Node;
  private readonly near = new Node();

  override onLoad(): void {
    const { scenery } = this;
    if (!scenery) return;
    const { light, ground, things, air, near } = scenery;
    const first = MANY * sceneries.indexOf(scenery);
    this.daylight.hours = light;
    if (ground) this.repaint(ground, first);
    if (air) this.motes.active = false;
    spread(this.things, first, things);
    spread(this.air, first, air);
    spread(this.near, first, near, NEARNESS);
    GameManager_Kelm.ins.skyNode.addChild(this.near);
  }

  /** What stands in the arena is there by now. */
  override onEnable(): void {
    const standing = this.scenery?.standing ?? {};
    for (const node of GamingData_Kelm.GameObjNode.children) {
      const frame = standing[node.name];
      if (frame) node.getComponent(Landmark)?.wear(Asset.APK_Obj_Map + frame);
    }
  }

  override onDestroy(): void {
    this.near.destroy();
  }

  private repaint(ground: string, first: number): void {
    const there = (path: string): string => path.replace(/[^/]+(?=\/[^/]+$)/, ground);
    for (const tile of this.tiles.getComponentsInChildren(Sprite)) tile.frame = there(tile.frame);
    for (const cover of this.covers) Object.assign(cover, { frames: cover.frames.map(there), first });
    this.strewn.active = false;
  }
}

function spread(parent: Node, first: number, layers: readonly Layer[] = [], nearness = 0): void {
  for (const { frames, opacity = 255, ...looks } of layers) {
    const node = new Node();
    Object.assign(node, { width: WIDTH, height: HEIGHT, opacity });
    const paths = frames.map((frame) => Asset.APK_Obj_Map + frame);
    Object.assign(node.addComponent(GroundCover), { frames: paths, first, nearness, ...looks });
    parent.addChild(node);
  }
}
