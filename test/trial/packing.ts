import { vi } from "vitest";
import { input, type Node, type Vec2 } from "#engine";
import type { Headless } from "#engine/headless";
import { GamingData_Kelm as Data } from "../../src/data/GamingData_Kelm";
import type { PlayerData_Kelm } from "../../src/data/PlayerData_Kelm";
import { NodePoolManager } from "../../src/framework/pools/NodePoolManager";
import { SubItem_TempBackpackItem_BP_Kelm as Item } from "../../src/trial/packView/SubItem_TempBackpackItem_BP_Kelm";
import { TrialDia_Kelm } from "../../src/trial/TrialDia_Kelm";
import { openTower } from "./tower";

/** Somebody who stands before his open pack in the tower, with real fingers. */
export class Packing {
  private constructor(readonly game: Headless) {}

  static async begin(record: Partial<PlayerData_Kelm> = {}, seed = 1): Promise<Packing> {
    const [game] = await openTower(record, seed);
    await game.step(2);
    void TrialDia_Kelm.ins.enterScene("gaming");
    const packing = new Packing(game);
    await packing.open();
    return packing;
  }

  /** Waits for the goods. */
  async open(): Promise<void> {
    await this.game.until(() => this.shelf.length > 0, "the pedlar");
    await this.game.seconds(0.6);
  }

  get isOpen(): boolean {
    return TrialDia_Kelm.ins.isShown("backpack");
  }

  find(path: string): Node {
    const node = TrialDia_Kelm.ins.actNode.find(`backpack/actNode/${path}`);
    if (!node) throw new Error(`There is no ${path}`);
    return node;
  }

  get shelf(): Item[] {
    return this.find("shelf/tempItemSCNode/tempItemLayout").getComponentsInChildren(Item);
  }

  /** Whatever lies in the pack. */
  get packed(): Item[] {
    return this.find("backpackBg").getComponentsInChildren(Item);
  }

  /** Without what is just flying into its partner. */
  get held(): Item[] {
    const items = this.find("tempNode").getComponentsInChildren(Item);
    return items.filter((item) => !item.isSpent);
  }

  /** The pedlar's question, as long as it is open. */
  get offer(): Node | null {
    return this.dialog("dia_getCoinOrGrid");
  }

  get guide(): Node | null {
    return this.dialog("backpackGuide");
  }

  private dialog(name: string): Node | null {
    return TrialDia_Kelm.ins.node.parent?.parent?.find(`DiaNode/${name}`) ?? null;
  }

  /** How many cells are open. */
  get ground(): number {
    return (
      this.find("backpackBg/grid")
        .children[0]?.find("ground/gridNode_curr")
        ?.children.filter((cell) => cell.active).length ?? 0
    );
  }

  /** The middle of a cell on the screen. */
  cell(row: number, col: number): Vec2 {
    const size = Data.backpackGridSize;
    const grid = this.find("backpackBg/grid").children[0] as Node;
    return grid.toWorld((col - 2) * size, (3 - row) * size);
  }

  async tap(path: string, finger = 0): Promise<void> {
    const { worldX: x, worldY: y } = this.find(path);
    await this.press({ x, y }, finger);
    input.end(finger, x, y);
    await this.game.step();
  }

  /** Takes an item by a cell that it fills. */
  async lift({ node, itemData: { gridData } }: Item, finger = 0): Promise<void> {
    const size = Data.backpackGridSize;
    const [top = []] = gridData;
    const place = node.toWorld((top.indexOf(1) - (top.length - 1) / 2) * size, ((gridData.length - 1) / 2) * size);
    await this.press(place, finger);
  }

  async press({ x, y }: Vec2, finger = 0): Promise<void> {
    input.begin(finger, x, y);
    await this.game.step();
  }

  async carry({ x, y }: Vec2, finger = 0): Promise<void> {
    input.move(finger, x, y);
    await this.game.step();
  }

  /** Lets go at a place, and waits until all lies still. */
  async drop({ x, y }: Vec2, finger = 0): Promise<void> {
    input.end(finger, x, y);
    await this.game.seconds(0.4);
  }

  async drag(item: Item, to: Vec2): Promise<void> {
    await this.lift(item);
    await this.carry(to);
    await this.drop(to);
  }

  close(): void {
    this.game.close();
    NodePoolManager.getInstance().clearAll();
    vi.restoreAllMocks();
  }
}
