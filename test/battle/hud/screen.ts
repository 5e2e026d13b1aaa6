import type { Node } from "#engine";
import { LC_VRIN_Kelm } from "../../../src/battle/arena/LC_VRIN_Kelm";
import { Config_Asset_Kelm as Asset } from "../../../src/data/Config_Asset_Kelm";
import { loadFirst } from "../../loadFirst";
import { Battle, type BattleOptions } from "../harness";

loadFirst(Asset.BN_GamingBox, Asset.BN_Main);

/** A part of the display, or of a dialog over it. */
function look(path: string): Node | null {
  const { node } = LC_VRIN_Kelm.ins;
  return node.find(`uiNode/${path}`) ?? node.find(path);
}

/** A battle as the player has it before him: he sees its screens, and touches them. */
export class Screen {
  private constructor(readonly battle: Battle) {}

  static async open(options: BattleOptions = {}): Promise<Screen> {
    return new Screen(await Battle.start({ ...options, isHeld: true }));
  }

  /** Past the gifts, and past the first touch. */
  static async fight(options: BattleOptions = {}): Promise<Screen> {
    const screen = await Screen.open(options);
    await screen.battle.seconds(1.5);
    await screen.tap("GamingUI_Kelm/startBuffNode/btn_close");
    await screen.battle.game.tap(0, -300);
    return screen;
  }

  /** By its path, whether it is seen or not. */
  find(path: string): Node {
    const node = look(path);
    if (!node) throw new Error(`There is no ${path}`);
    return node;
  }

  isShown(path: string): boolean {
    return look(path)?.isActive ?? false;
  }

  tap(path: string): Promise<void> {
    const { worldX, worldY } = this.find(path);
    return this.battle.game.tap(worldX, worldY);
  }

  close(): void {
    this.battle.close();
  }
}
