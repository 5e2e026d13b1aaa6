import type { NodeProps } from "#engine";
import { PushButton } from "./PushButton";

/** In the corner of a page, on the way back to where the player came from. */
export const BackButton = (place: NodeProps) => (
  <PushButton name="btn_back" width={120} height={76} text="返回" skin="paper" fontSize={34} {...place} />
);
