import { Component, type Label, type Node } from "#engine";
import { EnemyManager_Kelm } from "../battle/enemies/EnemyManager_Kelm";

/** Tells how many nodes lie in each layer of a battle. */
export class LBL_ShowNodeChildCount_Kelm extends Component {
  lbl!: Label;
  gameNode!: Node;

  override lateUpdate(): void {
    const layers = this.gameNode.children.map(({ name, children }) => `${name}_${children.length}`);
    this.lbl.text = [...layers, `敌人数量_${EnemyManager_Kelm.ins.getEnemyCount()}`].join("\n");
  }
}
