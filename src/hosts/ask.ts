import { scheduler } from "#engine";

/** What a host tells about a request that came to nothing. */
export interface Refusal {
  errMsg?: string;
  code?: number;
  /** It has told nothing at all, and the player may have forgotten long ago what he asked for. */
  isSilence?: boolean;
}

/** The two ways in which a host answers a request. */
export interface Answers<Reply = void> {
  success(reply: Reply): void;
  fail(refusal?: Refusal): void;
}

/**
 * Seconds that a host may take over something in which the player has a part, and over anything else. They count while the
 * game is seen: what covers it may last as long as it likes.
 */
export const PLAYERS_TIME = 120;
export const HOSTS_TIME = 10;

/**
 * Asks a host for something. It may answer late, twice or never, or break down: in any case exactly one of the two
 * callbacks is called, and once.
 */
export function ask<Reply = void>(
  request: (answers: Answers<Reply>) => void,
  onSuccess: (reply: Reply) => void,
  onFail: (refusal: Refusal) => void = () => {},
  patience = PLAYERS_TIME,
): void {
  let isOpen = true;
  const close = (): boolean => {
    const wasOpen = isOpen;
    isOpen = false;
    scheduler.unscheduleAll(answers);
    return wasOpen;
  };
  const answers: Answers<Reply> = {
    success: (reply) => void (close() && onSuccess(reply)),
    fail: (refusal) => void (close() && onFail(refusal ?? {})),
  };
  scheduler.schedule(answers, () => answers.fail({ isSilence: true }), 0, 0, patience);
  try {
    request(answers);
  } catch (error) {
    // what the game itself does wrong with an answer is no refusal
    if (!isOpen) throw error;
    answers.fail({ errMsg: String(error) });
  }
}

/** What a host gives at once; nothing where it breaks down. */
export function attempt<T>(call: () => T): T | undefined {
  try {
    return call();
  } catch (error) {
    console.warn("宿主接口出错", error);
    return undefined;
  }
}

/** The promise of a host, which may never keep it. */
export function inTime<T>(promise: Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    setTimeout(reject, HOSTS_TIME * 1000, new Error("no answer"));
    promise.then(resolve, reject);
  });
}
