import { Component, input } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { BackpackUtils_Kelm as Pack } from "../BackpackUtils_Kelm";
import { EMPTY } from "../grid";
import { GoodsShelf } from "../packView/GoodsShelf";
import { Hand } from "../packView/Hand";
import { PackGrid } from "../packView/PackGrid";
import { SubItem_TempBackpackItem_BP_Kelm as Item } from "../packView/SubItem_TempBackpackItem_BP_Kelm";
import { TrialDia_Kelm } from "../TrialDia_Kelm";
import { isAtTower, visitTower } from "./practice";

/** Both fill one cell. */
const GLOVE = 203;
const BRACER = 251;

/** A finger that moves over the pack, where merges and stronger weapons are promised all the time. */
class Wanderer extends Component {
  private time = 0;

  override update(dt: number): void {
    this.time += dt;
    input.move(0, 220 * Math.sin(this.time * 3), 115 + 300 * Math.sin(this.time * 2));
  }
}

/** Opens the pack, fills all that it could ever hold, and drags one more bracer over it. */
export async function dragForEver(until: (condition: () => boolean) => Promise<unknown>): Promise<void> {
  const { playerData } = LocalDataManager_Kelm.getInstance();
  playerData.isUnlockTrial = playerData.isGuideBackpack = true;
  void visitTower();
  await until(isAtTower);
  void TrialDia_Kelm.ins.enterScene("gaming");
  const { actNode } = TrialDia_Kelm.ins;
  const shelf = actNode.getComponentInChildren(GoodsShelf) as GoodsShelf;
  await until(() => shelf.items.length > 0 && shelf.node.x === 0);

  const hand = actNode.getComponentInChildren(Hand) as Hand;
  const pack = actNode.getComponentInChildren(PackGrid) as PackGrid;
  const grid = Data.backpackGridStateArr ?? [];
  for (const line of grid) line.fill(EMPTY);
  pack.show(false, 0);
  let id = 1_000_000;
  const lift = (type: number): void => {
    const gridData = Pack.itemToGridData(type);
    const item = Item.create(hand, { id: ++id, type, lv: 1, gridData, rowIndex: -99, colIndex: -99, isFree: true });
    if (!item) return;
    shelf.layOut([item]);
    input.begin(0, item.node.worldX, item.node.worldY);
  };
  const size = Data.backpackGridSize;
  for (const [row, line] of grid.entries()) {
    for (const col of line.keys()) {
      lift((row + col) % 3 === 0 ? BRACER : GLOVE);
      const { x, y } = pack.grid.toWorld(
        Pack.getGridPosX(col, line.length, size),
        Pack.getGridPosY(row, grid.length, size),
      );
      input.end(0, x, y);
    }
  }
  lift(BRACER);
  hand.node.addComponent(Wanderer);
}
