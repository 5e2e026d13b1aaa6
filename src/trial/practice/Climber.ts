import { director, type Node } from "#engine";
import { ReviveDia_Kelm } from "../../battle/hud/ReviveDia_Kelm";
import { Novice } from "../../battle/practice/Novice";
import { TransitionDia } from "../run/TransitionDia";
import { TrialRun } from "../run/TrialRun";

/** Walks the hero through the waves of the tower, and goes on to the next layer. He watches no videos. */
export class Climber extends Novice {
  protected override get button(): Node | null {
    const scene = director.scene as Node;
    const revival = scene.getComponentInChildren(ReviveDia_Kelm);
    if (revival?.node.isActive) return revival.btn_continue;
    const transition = scene.getComponentInChildren(TransitionDia);
    if (transition?.node.isActive) return transition.next;
    const { guide_touchMove } = TrialRun.ins;
    return guide_touchMove.isActive ? guide_touchMove : null;
  }
}
