import { scheduler } from "#engine";
import { RedPointDesc_Kelm as Dot } from "../../data/Enums_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { upcomingButtons } from "../upcoming";

/** Seconds between two looks at the exploration, and before the first. */
const EXPLORE_INTERVAL = 10;
const EXPLORE_DELAY = 3;
/** Milliseconds after which exploring has brought something. */
const EXPLORE_TIME = 60_000;

/** The page that a button belongs to: 305 to 300, and 501.207 to 500. */
const pageOf = (id: number): number => id - (id % 100);

/**
 * Gathers which buttons of the main menu have a red dot, and tells the tabs how many there are on their pages. Nothing
 * outlives the menu: every feature announces its dots anew.
 */
export class RedPointManager_Kelm {
  private static instance: RedPointManager_Kelm | null = null;
  /** The buttons with a dot, by page, and how much waits at each; 0 where nobody counts. */
  private readonly _viewEventsMap = new Map<number, Map<number, number>>();
  /** Buttons that the player doesn't see: their dots call him to no page. */
  private readonly hidden = new Set<number>();

  static getInstance(): RedPointManager_Kelm {
    RedPointManager_Kelm.instance ??= new RedPointManager_Kelm();
    return RedPointManager_Kelm.instance;
  }

  onInitEvent(): void {
    this._viewEventsMap.clear();
    this.hidden.clear();
    Messages.onShowRedPoint.addDelegate(this.onShowARedPoint, this);
    Messages.onHideRedPoint.addDelegate(this.onHideARedPoint, this);
    scheduler.schedule(this, this.checkExploreRedPoint, EXPLORE_INTERVAL, Number.POSITIVE_INFINITY, EXPLORE_DELAY);
  }

  onRemoveEvent(): void {
    Messages.onShowRedPoint.removeDelegate(this.onShowARedPoint, this);
    Messages.onHideRedPoint.removeDelegate(this.onHideARedPoint, this);
    scheduler.unschedule(this, this.checkExploreRedPoint);
  }

  /** What waits at a button whose dot is lit, for one that comes into view later than the message. */
  waitingAt(id: number): number | null {
    return this._viewEventsMap.get(pageOf(id))?.get(id) ?? null;
  }

  showButton(id: number, isShown: boolean): void {
    if (isShown !== this.hidden.has(id)) return;
    if (isShown) this.hidden.delete(id);
    else this.hidden.add(id);
    this.tellPage(pageOf(id));
  }

  private onShowARedPoint(id: number, count = 0): void {
    const page = pageOf(id);
    if (page === id || upcomingButtons.has(id)) return;
    const lit = this._viewEventsMap.get(page) ?? new Map<number, number>();
    this._viewEventsMap.set(page, lit.set(id, count));
    this.tellPage(page);
  }

  private onHideARedPoint(id: number): void {
    const page = pageOf(id);
    if (page !== id && this._viewEventsMap.get(page)?.delete(id)) this.tellPage(page);
  }

  private tellPage(page: number): void {
    const lit = [...(this._viewEventsMap.get(page)?.keys() ?? [])].filter((id) => !this.hidden.has(id));
    (lit.length > 0 ? Messages.onShowRedPoint : Messages.onHideRedPoint).executeDelegates(page, lit.length);
  }

  readonly checkExploreRedPoint = (): void => {
    const { playerData, now } = LocalDataManager_Kelm.getInstance();
    const isWaiting = playerData.isUnlockExplore && now - playerData.lastExploreTime > EXPLORE_TIME;
    (isWaiting ? Messages.onShowRedPoint : Messages.onHideRedPoint).executeDelegates(Dot.Btn_Explore);
  };
}
