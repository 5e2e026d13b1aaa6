import type { Vec2 } from "#engine";
import { GamingData_Kelm as Data } from "../../../data/GamingData_Kelm";
import { RandomUtils } from "../../../framework/utils/RandomUtils";

const { getRandomInt } = RandomUtils;

/** How far beyond the edge. */
const OUTSIDE = 50;

/** A place just outside of what the camera sees, on one of its four sides: the hero finds there what he did not see before. */
export function outOfView(): Vec2 {
  const { x, y } = Data.gameCameraNode;
  const width = Math.floor(Data.cameraHalfWidth) + OUTSIDE;
  const height = Math.floor(Data.cameraHalfHeight) + OUTSIDE;
  const side = getRandomInt(0, 3);
  if (side < 2)
    return { x: x + getRandomInt(-width - OUTSIDE, width + OUTSIDE), y: y + (side === 0 ? height : -height) };
  return { x: x + (side === 2 ? -width : width), y: y + getRandomInt(-height, height) };
}
