import { cards, shell, shot } from "../../shots";

/** Guns against a dragon of many segments. */
export default {
  ...cards,
  lvTarrix_build: shell,
  lvTarrix_wp1: shot(-24, 150, 0.13),
  lvTarrix_wp2: shot(-20, 88, 0.28),
  lvTarrix_wp3: shot(-20, 118, 0.42),
  lvTarrix_wp4: shot(-26, 200, 0.07),
};
