import { answer, type Stage } from "./manners";

const LENGTH = 15_000;

/** Stands for the Android app. A video is watched to its end, unless the player has "close" refused. */
export function android({ manners, say }: Stage): NonNullable<typeof nativeBridge> {
  const showVideo = (): void => {
    const app = globalThis.Platforms_Android;
    const end = (): void => (manners.close === "refused" ? app.onVideoClose() : app.onVideoComplete());
    const play = (): void => {
      say("a video");
      setTimeout(() => answer(manners.close, { success: end, fail: end }, undefined), LENGTH);
    };
    answer(manners.onShowVideoAD, { success: play, fail: () => app.onVideoFalse() }, undefined);
  };
  return {
    callStatic(_className, method) {
      if (manners[method] === "broken") throw new Error(`${method} is broken`);
      if (method === "onShowVideoAD") showVideo();
    },
  };
}

export function enter(stage: Stage): void {
  globalThis.nativeBridge = android(stage);
}
