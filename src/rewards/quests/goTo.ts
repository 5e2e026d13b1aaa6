import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { QuestTargetID as Target, MainUIViewId_Kelm as View } from "../../data/Enums_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";

/** Where quests are done whose place is not the road through the chapters; nothing leads to some. */
const PLACES = new Map<Target, View | null>([
  [Target.OpenBox, View.Role],
  [Target.XiuShen, View.XiuXian],
  [Target.CostCoin, null],
  [Target.None, null],
]);

/** Takes the player where he can do what a quest asks for. */
export function goTo(target: Target): void {
  if (target === Target.QuickExplore) {
    Messages.onShowDia.executeDelegates(Asset.APK_UIDia_Explore);
    return;
  }
  const place = PLACES.has(target) ? PLACES.get(target) : View.Chapter;
  if (place) Messages.onQuestGoMainUIView.executeDelegates(place);
}
