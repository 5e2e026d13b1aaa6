import type { Vec2 } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";

/** Nobody gets to this place before the fence around a boss has come down. */
export function isShutOut({ x, y }: Readonly<Vec2>): boolean {
  const { isLimitMoveRect: isFenced, limitRectCenterPoint: center, limitRectRadiusSqr } = Data;
  return isFenced && center !== null && (x - center.x) ** 2 + (y - center.y) ** 2 > limitRectRadiusSqr;
}
