import { DropItemType as Drop } from "../../data/Enums_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { RandomUtils } from "../../framework/utils/RandomUtils";
import { DropItemMag_Kelm } from "../arena/drops/DropItemMag_Kelm";
import { mode } from "../modes/modes";

const gems = (count: number): Drop[] => Array.from({ length: count }, () => Drop.ExpGemstone_1);
const FIRST_DROPS = [...gems(6), Drop.Box_2, ...gems(7)];
/** In so many chapters a weapon to try out lies among them. */
const EASY_CHAPTERS = 3;

/** Lays what the hero begins with in a rough circle round him. */
export function layOutFirstDrops(): void {
  const drops =
    mode().hasTryOuts && Data.currChapterIndex < EASY_CHAPTERS ? [...FIRST_DROPS, Drop.TryWeapon] : FIRST_DROPS;
  const { x, y } = Data.PlayerNode;
  drops.forEach((drop, i) => {
    const radius = RandomUtils.getRandomInt(400, 500);
    const angle = ((i * Math.PI * 2) / drops.length) * (RandomUtils.getRandomInt(80, 120) / 100);
    DropItemMag_Kelm.ins.onDropItem({ x: x + Math.cos(angle) * radius, y: y + Math.sin(angle) * radius }, drop);
  });
}
