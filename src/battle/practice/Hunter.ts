import type { Vec2 } from "#engine";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { nearestBigPig } from "../goldPigs/bigPigs";
import { Novice, towards } from "./Novice";

/** Hunts golden pigs: runs after the nearest big one, and gathers what lies about until there is any. */
export class Hunter extends Novice {
  protected override wish(): Vec2 {
    const { x, y } = Data.PlayerNode;
    const pig = nearestBigPig();
    return pig ? towards(pig.x - x, pig.y - y) : super.wish();
  }
}
