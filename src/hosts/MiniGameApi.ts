import type { Answers, Refusal } from "./ask";

/** How a video was left; the hosts differ in what they tell about it. */
export interface VideoEnd {
  isEnded?: boolean;
  /** Videos that were watched to their end. */
  count?: number;
}

/** A video for a reward; one is enough for all offers. */
export interface VideoAd {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
  onClose(listener: (end?: VideoEnd) => void): void;
  onError(listener: (refusal?: Refusal) => void): void;
}

export interface LaunchOptions {
  scene?: string;
  /** Parameters of the link that led to the game. */
  query?: Readonly<Record<string, string | undefined>>;
}

interface HttpRequest extends Answers<{ data?: unknown }> {
  url: string;
  method: "POST";
  header: Readonly<Record<string, string>>;
  data: object;
}

/** What the game uses of every mini-game host. An older version of a host may lack any of it. */
export interface MiniGameApi {
  showToast?(toast: { title: string; icon: "none"; duration: number }): void;
  vibrateShort?(how: { type: "medium"; fail?(refusal?: Refusal): void }): void;
  createRewardedVideoAd?(unit: { adUnitId: string }): VideoAd;
  getLaunchOptionsSync?(): LaunchOptions | undefined;
  request?(request: HttpRequest): void;
  triggerGC?(): void;
}
