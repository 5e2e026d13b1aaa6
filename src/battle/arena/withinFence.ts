import type { Vec2 } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { isShutOut } from "./isShutOut";

/** The same place, or if a boss's fence shuts it out, the nearest one inside; `margin` lets one come so much closer to the posts. */
export function withinFence<T extends Readonly<Vec2>>(place: T, margin = 0): T | Vec2 {
  const { limitRectCenterPoint: center, limitRectRadius } = Data;
  if (!center || !isShutOut(place)) return place;
  const x = place.x - center.x;
  const y = place.y - center.y;
  const share = (limitRectRadius + margin) / Math.hypot(x, y);
  return share < 1 ? { x: center.x + x * share, y: center.y + y * share } : place;
}
