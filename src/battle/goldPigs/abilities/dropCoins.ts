import type { Vec2 } from "#engine";
import { DropItemType as Drop } from "../../../data/Enums_Kelm";
import { RandomUtils } from "../../../framework/utils/RandomUtils";
import type { IGASComponent } from "../../abilities/IGASComponent";
import { DropItemMag_Kelm } from "../../arena/drops/DropItemMag_Kelm";
import { CoinShower } from "../CoinShower";

/** So far from the pig they come down at the most. */
const REACH = 50;

/** They burst out of it so high, as a share of its height. */
const MIDDLE = 0.6;

const at: Vec2 = { x: 0, y: 0 };

/** A pig loses some of what it has swallowed. */
export function dropCoins({ node }: IGASComponent, count: number): void {
  CoinShower.burst(node.x, node.y + node.height * node.scaleY * MIDDLE, 2 * count);
  for (let i = 0; i < count; i++) {
    const angle = RandomUtils.getRandomRadians();
    const away = Math.random() * REACH;
    at.x = node.x + Math.cos(angle) * away;
    at.y = node.y + Math.sin(angle) * away;
    DropItemMag_Kelm.ins.onDropItem(at, Drop.Coin_4);
  }
}
