import { Canvas, type NodeProps } from "#engine";
import { CanvasAdapter } from "../../../src/framework/widgets/CanvasAdapter";
import { Overlays } from "./Overlays";

/** The root of a scene with all that scenes share: it fills the screen, and shows dialogs and messages above the rest. */
export const GameScene = ({ children, ...place }: NodeProps) => (
  <node {...place}>
    <CanvasAdapter />
    <Canvas />
    {children}
    <Overlays />
  </node>
);
