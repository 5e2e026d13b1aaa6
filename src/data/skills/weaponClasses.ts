import type { Component, Node } from "#engine";
import { addNumbered } from "../numbered";
import type { WeaponType_Kelm } from "./skillIds";

/** What the hero must know of a weapon to take it up. */
export interface PlayerWeapon extends Component {
  onInit(hero: Node, skillId: number): void;
}

const classes = new Map<number, new () => PlayerWeapon>();

export const PlayerWeaponId2TsMap: ReadonlyMap<number, new () => PlayerWeapon> = classes;

/** Stands below the class of every weapon, so that no table has to import them all. */
export function registerWeapon(id: WeaponType_Kelm, weapon: new () => PlayerWeapon): void {
  addNumbered(classes, "weapon", id, weapon);
}
