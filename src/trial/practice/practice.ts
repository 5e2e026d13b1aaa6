import { assets, type Component, Node } from "#engine";
import { PrefQuadTreeCollisionManager_Kelm } from "../../battle/collision/PrefQuadTreeCollisionManager_Kelm";
import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { AssetLoader_Kelm } from "../../framework/assets/AssetLoader_Kelm";
import { TrialDia_Kelm } from "../TrialDia_Kelm";
import { Learner } from "./Learner";
import { Packer } from "./Packer";

/** Goes straight to the tower, past menu and start of the game. */
export async function visitTower(): Promise<void> {
  PrefQuadTreeCollisionManager_Kelm.replaceCollisionManager();
  // whoever comes from the menu has seen the landscape
  await assets.loadBundle(Asset.BN_Main);
  await AssetLoader_Kelm.toTrialScene();
}

export const isAtTower = (): boolean => TrialDia_Kelm.ins?.isValid === true && TrialDia_Kelm.ins.isShown("main");

/** Somebody packs who needs no screen for it. */
export const seatPacker = (): Packer => seat("backpack", Packer);

/** The same for the cards of a level-up. */
export const seatLearner = (): Learner => seat("selectSkill", Learner);

/** In the place of a view. */
function seat<T extends Component>(name: string, type: new () => T): T {
  const { actNode } = TrialDia_Kelm.ins;
  actNode.find(name)?.detach();
  const node = new Node(name);
  node.active = false;
  actNode.addChild(node);
  return node.addComponent(type);
}
