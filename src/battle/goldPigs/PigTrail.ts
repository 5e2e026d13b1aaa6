import { Component, type Node, view } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { BattleRoot } from "../arena/BattleRoot";
import { nearestBigPig } from "./bigPigs";

/** Room that the sign keeps from the edges; the display fills the upper one. */
const MARGIN = { side: 60, top: 240, bottom: 70 };
/** From a pig's feet to its middle, and from there to its nose. */
const HALF = 100;

/** Shows at the edge of the screen where the nearest big pig has run to. */
export class PigTrail extends Component {
  sign!: Node;
  arrow!: Node;

  override update(): void {
    const pig = BattleRoot.current.gameNode.active ? nearestBigPig() : null;
    const { x, y, width, height } = Data.ScreenRect;
    const right = pig ? ((pig.x - x) / width - 0.5) * view.width : 0;
    const up = pig ? ((pig.y + HALF - y) / height - 0.5) * view.height : 0;
    this.sign.active = Math.abs(right) > view.width / 2 + HALF || Math.abs(up) > view.height / 2 + HALF;
    if (!this.sign.active) return;
    const share = Math.min(
      (view.width / 2 - MARGIN.side) / Math.abs(right),
      (view.height / 2 - (up > 0 ? MARGIN.top : MARGIN.bottom)) / Math.abs(up),
    );
    this.sign.setPosition(right * share, up * share);
    this.arrow.angle = (Math.atan2(up, right) * 180) / Math.PI;
  }
}
