import { Component } from "#engine";
import { allowCheats } from "../shared/cheats";
import type { LC_SM_ThreeElimination_Kelm } from "./LC_SM_ThreeElimination_Kelm";
import type { SM_ThreeElimination_LevelData } from "./stages";

const help = [
  "空格：换下一种宝石（按住宝石时）",
  "L：输出当前关卡",
  "C：检测有无可消除",
  "K：不再结束",
  "← →：切换关卡",
  "onResetRandomBoard(种类, 行, 列)",
  "onResetBoard(关卡)",
];

/** Keys and functions of the console with which stages are made and tried out. Players have none of them. */
export class LCDebug_SM_ThreeElimination_Kelm extends Component {
  game!: LC_SM_ThreeElimination_Kelm;

  override onLoad(): void {
    const { game, onResetRandomBoard, onResetBoard } = this;
    allowCheats(this, {
      Space: () => game.onChangeCurrTouchGemstoneType(),
      KeyL: () => console.log(JSON.stringify(this.stage)),
      KeyC: () => console.log("检测有无可消除：", game.chamber.board.onCheckMatches()),
      KeyK: () => {
        game.chamber.isEndless = true;
      },
      ArrowLeft: () => game.onChangeLevel(-1),
      ArrowRight: () => game.onChangeLevel(1),
    });
    Object.assign(globalThis, { onResetRandomBoard, onResetBoard });
    console.groupCollapsed("【调试功能】");
    for (const line of help) console.log(line);
    console.groupEnd();
  }

  /** With the board as it lies there now. */
  private get stage(): SM_ThreeElimination_LevelData {
    const { row, board } = this.game.chamber;
    const { stepLimit: _, ...others } = row;
    return { ...others, lv: "地狱级难度", boardRow: board.rows, boardCol: board.columns, boardData: board.cells };
  }

  private readonly onResetRandomBoard = (kinds = 3, rows = 7, columns = 7): void => {
    const { boardData: _, ...row } = this.game.chamber.row;
    this.game.setLevelConfig({
      ...row,
      gemstoneCount: Math.max(3, Math.min(5, kinds)),
      boardRow: Math.max(3, rows),
      boardCol: Math.max(3, columns),
    });
  };

  private readonly onResetBoard = (row?: SM_ThreeElimination_LevelData): void => {
    if (!row) return;
    this.game.setLevelConfig(row);
    console.log("重置为指定关卡");
  };
}
