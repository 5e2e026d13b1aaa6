import { vi } from "vitest";
import { assets, director, input, type Node, type Vec2 } from "#engine";
import { Headless } from "#engine/headless";
import { registerBundles } from "../../src/bundles";
import { Config_Asset_Kelm as Asset } from "../../src/data/Config_Asset_Kelm";
import { GamingData_Kelm as Data } from "../../src/data/GamingData_Kelm";
import type { PlayerData_Kelm } from "../../src/data/PlayerData_Kelm";
import { AssetLoader_Kelm } from "../../src/framework/assets/AssetLoader_Kelm";
import { NodePoolManager } from "../../src/framework/pools/NodePoolManager";
import { ConfigUtils_Kelm } from "../../src/framework/sheets/ConfigUtils_Kelm";
import { SubItem_TempBackpackItem_BP_Kelm as Item } from "../../src/trial/packView/SubItem_TempBackpackItem_BP_Kelm";
import { TrialDia_Kelm } from "../../src/trial/TrialDia_Kelm";
import { openPage, useStorage } from "../record/page";

/** Somebody who stands before his open pack in the tower, with real fingers. */
export class Packing {
  private constructor(readonly game: Headless) {}

  static async begin(seed = 1, change: (player: PlayerData_Kelm) => void = () => {}): Promise<Packing> {
    vi.spyOn(console, "log").mockImplementation(() => {});
    registerBundles();
    await Promise.all(
      [Asset.BN_Common, Asset.BN_Main, Asset.BN_CommonGame, Asset.BN_Trial].map((name) => assets.loadBundle(name)),
    );
    const game = new Headless({ seed });
    useStorage();
    const { playerData } = await openPage();
    playerData.isUnlockTrial = playerData.isGuideBackpack = true;
    change(playerData);
    void ConfigUtils_Kelm.onLoadConfig();
    await game.until(() => ConfigUtils_Kelm.isConfigLoaded, "the sheets");
    void AssetLoader_Kelm.toTrialScene();
    await game.until(() => director.scene?.name === Asset.APK_Scene_Trial && TrialDia_Kelm.ins?.isValid, "the tower");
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

  get held(): Item[] {
    return this.find("tempNode").getComponentsInChildren(Item);
  }

  /** The pedlar's question, as long as it is open. */
  get offer(): Node | null {
    return TrialDia_Kelm.ins.node.parent?.parent?.find("DiaNode/dia_getCoinOrGrid") ?? null;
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
