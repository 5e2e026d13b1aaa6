import type { Node } from "#engine";
import { registerPlatform } from "../framework/platform/platform";
import { android } from "./android/android";
import { douyin } from "./douyin/douyin";
import type { Host } from "./Host";
import { kuaishou } from "./kuaishou/kuaishou";
import { weChat } from "./weChat/weChat";

/**
 * A new host takes a folder beside these, and a place in this list. The game runs in the first that is there: who imitates
 * another stands before him.
 */
const everyHost: readonly Host[] = [android, douyin, kuaishou, weChat];

/** Finds the host in which the game runs: from now on it answers what the game asks for. A browser needs none. */
export function enterHost(node: Node): void {
  const host = everyHost.find(({ isHere }) => isHere());
  registerPlatform(host ?? {});
  host?.init?.(node);
}
