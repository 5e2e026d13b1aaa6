import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";

export function onPickUpCoin(count: number): void {
  Data.currPickUpCoinCount += count;
  Messages.onRefreshPickUpCoinLbl.executeDelegates(Data.currPickUpCoinCount);
}

export function onPickUpAlchemyPullet(count = 1): void {
  Data.currPickUpAlchemyPulletCount += count;
  Messages.onRefreshPickUpKeyLabel.executeDelegates(Data.currPickUpAlchemyPulletCount);
}
