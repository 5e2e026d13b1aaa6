import type { Trade } from "../Books";

/** Videos that change nothing but the game in which they are watched. */
const labels = [
  ...["屠龙副玩法-火力全开", "屠龙副玩法-复活", "屠龙-刷新", "屠龙-全都要"],
  ...["消除僵尸-炸弹", "消除僵尸-增加步数", "倒子弹-全都要", "倒子弹-换一组"],
];

export const smallGames: Trade = {
  deals: { "a video in a small game": () => labels.map((label) => ({ [`video ${label}`]: -1 })) },
};
