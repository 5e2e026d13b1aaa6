import { afterEach, beforeAll, expect, test, vi } from "vitest";
import { EditBox, input } from "#engine";
import { Visit } from "../menu/visit";

type Listener = (news: { value: string }) => void;

let connectKeyboard: typeof import("../../src/engine/host/keyboard").connectKeyboard;
let write: Listener;
let closeKeyboard: Listener;
const host = {
  onKeyboardInput(listener: Listener) {
    write = listener;
  },
  onKeyboardComplete(listener: Listener) {
    closeKeyboard = listener;
  },
  showKeyboard() {},
};

beforeAll(async () => {
  vi.stubGlobal("wx", host);
  ({ connectKeyboard } = await import("../../src/engine/host/keyboard"));
  vi.unstubAllGlobals();
});

let visit: Visit;
afterEach(() => {
  EditBox.keyboard = null;
  visit.close();
});

test.each(["before", "after"])(
  "a tap that puts a host's keyboard away closes no dialog, if the game hears of it %s the keyboard has gone",
  async (order) => {
    visit = await Visit.begin();
    const canvas = new EventTarget();
    connectKeyboard(canvas as HTMLCanvasElement);
    await visit.tap("btn_redeemCode");
    await visit.game.seconds(1);
    await visit.tap("dia_redeemCode/EditBox");
    const news = { value: "half a co" };
    write(news);
    await visit.game.seconds(2);

    if (order === "after") closeKeyboard(news);
    input.begin(0, -340, 0);
    canvas.dispatchEvent(new Event("pointerdown"));
    if (order === "before") closeKeyboard(news);
    await visit.game.step(3);
    input.end(0, -340, 0);
    await visit.game.seconds(1);
    expect(visit.textOf("dia_redeemCode/EditBox")).toBe(news.value);
  },
);
