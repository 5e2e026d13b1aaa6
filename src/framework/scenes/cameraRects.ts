import { type Rect, view } from "#engine";
import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";

/** How far beyond the screen things are drawn, and enemies collide. */
const RENDER_MARGIN = 125;
const COLLIDER_MARGIN = 200;

const halfWidthOf = (halfHeight: number): number => (view.width * halfHeight) / view.height;

/** Zooms the battle's camera. The size is meant for a screen of the design height; a taller one shows more. */
export function setOrtho(orthoSize: number): void {
  const halfHeight = (orthoSize * view.height) / view.designHeight;
  Data.gameCamera.halfHeight = halfHeight;
  Data.cameraHalfHeight = halfHeight;
  Data.cameraHalfWidth = halfWidthOf(halfHeight);
}

export function updateCameraRect(): void {
  const { cameraHalfWidth: halfWidth, cameraHalfHeight: halfHeight } = Data;
  center(Data.ScreenRect, halfWidth, halfHeight);
  center(Data.RenderRect, halfWidth + RENDER_MARGIN, halfHeight + RENDER_MARGIN);
  // Stays as it is while the camera zooms, unless more than that is on the screen.
  center(
    Data.ColliderRect,
    Math.max(halfWidthOf(Config.CameraOrthoSize) + COLLIDER_MARGIN, halfWidth),
    Math.max(Config.CameraOrthoSize + COLLIDER_MARGIN, halfHeight),
  );
}

function center(rect: Rect, halfWidth: number, halfHeight: number): void {
  const { x, y } = Data.gameCameraNode;
  rect.x = x - halfWidth;
  rect.y = y - halfHeight;
  rect.width = 2 * halfWidth;
  rect.height = 2 * halfHeight;
}
