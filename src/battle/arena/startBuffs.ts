import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";

/** What the buffs from before the battle switch on, by their codes. */
const startBuffs: readonly (() => void)[] = [
  () => {
    Data.StartWithBuffState_MagnetRange = true;
    Data.updateMagnetRange();
  },
  () => {
    Data.StartWithBuffState_MoveSpeed = true;
    Data.updateMoveSpeed();
  },
  () => {
    Data.StartWithBuffState_Revive = true;
  },
];

export function onEnableStartBuff(codes: number[]): void {
  for (let code = codes.pop(); code !== undefined; code = codes.pop()) startBuffs[code]?.();
}
