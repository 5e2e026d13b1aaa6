import type { Node } from "#engine";
import type { PlayerData_Kelm } from "../data/PlayerData_Kelm";

/**
 * What a dialog is asked to show when it stands alone on the stage, or what a scene hears that waits for it. The player
 * there is new, and may be made to fit.
 */
export type Example = (player: PlayerData_Kelm) => readonly unknown[];

interface Dialog {
  onInit(host: Node, ...args: never[]): void;
}

type Args<D extends Dialog> = Parameters<D["onInit"]> extends [Node, ...infer Rest] ? Rest : [];

/** Checks that a dialog can do with the arguments of its example. */
export const example = <D extends Dialog>(make: (player: PlayerData_Kelm) => Args<D>): Example => make;
