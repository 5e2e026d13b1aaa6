import { afterEach, expect, test, vi } from "vitest";

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

/** Begins anew in a host that has these functions. */
function enter(functions: object): void {
  vi.stubGlobal("wx", functions);
  vi.resetModules();
}

const screen = { windowWidth: 360, windowHeight: 640, pixelRatio: 2 };
const nowhere = { left: 0, right: 0, top: 0, bottom: 0 };

test.each<[what: string, functions: object]>([
  ["tells nothing of its own button", {}],
  [
    "knows neither its own button nor the safe part of its screen",
    {
      getMenuButtonBoundingClientRect: () => nowhere,
      getWindowInfo: () => ({ ...screen, safeArea: nowhere }),
    },
  ],
  [
    "refuses to tell where its own button lies",
    {
      getMenuButtonLayout() {
        throw new Error("not supported");
      },
    },
  ],
])("in a host that %s, the game leaves room for the usual one", async (_, functions) => {
  vi.spyOn(console, "error").mockReturnValue();
  enter({ getSystemInfoSync: () => screen, ...functions });
  const { Room } = await import("../../src/engine/host/room");
  const { insets } = new Room({} as HTMLCanvasElement, () => {}).take();
  expect(insets).toEqual({ top: 66, bottom: 0, left: 0, right: 0 });
});
