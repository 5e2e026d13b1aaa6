import type { Node } from "#engine";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { ZIndexUtils_Kelm } from "./ZIndexUtils_Kelm";

/**
 * Draws a blade whose node lies in the middle of its ring, so that it passes before and behind whoever is there: its
 * foot is that much higher on the near half of the ring, and on the far one.
 */
export function sortInRing(node: Node, near: number, far = 0): void {
  const isNear = ((node.angle % 360) + 360) % 360 > 180;
  const foot = node.y + (isNear ? near : far);
  node.zIndex = ZIndexUtils_Kelm.getFormatZIndex_centerPosY(foot, Data.PlayerNode.y);
}
