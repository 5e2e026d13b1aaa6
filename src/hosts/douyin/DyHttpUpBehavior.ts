import { CampaignReporter, store, stored } from "../CampaignReporter";
import { douyinSettings } from "./settings";

/** Stored once the server knows of the player. */
const ACTIVE = "dy_game_active";

/** Tells which campaign has brought a player of Douyin. */
export class DyHttpUpBehavior extends CampaignReporter {
  private static mInstance: DyHttpUpBehavior | null = null;
  /** Nobody but the server gets the code; it is forgotten with the page. */
  login = { isLogin: false, code: "" };

  static getInstance(): DyHttpUpBehavior {
    DyHttpUpBehavior.mInstance ??= new DyHttpUpBehavior(globalThis.tt);
    return DyHttpUpBehavior.mInstance;
  }

  onInit(): void {
    if (!stored("dy_click_id") || stored(ACTIVE)) return;
    this.report({}, () => store(ACTIVE, "1"));
  }

  videoUpdate(): void {
    const video_num = this.countVideo();
    if (stored("dy_click_id")) this.report({ video_num }, () => {});
  }

  private report(more: object, onSuccess: () => void): void {
    const { isLogin, code } = this.login;
    const body = {
      app_id: douyinSettings.appId,
      user_code: code,
      is_login: isLogin ? 1 : 0,
      click_id: stored("dy_click_id"),
      project_id: stored("dy_projectid"),
      promotion_id: stored("dy_promotionid"),
      request_id: stored("dy_requestid"),
      ...more,
    };
    this.functionPost("/api/dy/userActive", body, ({ code }) => code === 1 && onSuccess());
  }
}
