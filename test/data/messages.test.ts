import { expect, test } from "vitest";
import { Delegate } from "../../src/framework/messages/Delegate";

const said: string[] = [];
const heard = (): string => said.splice(0).join(" ");

class Listener {
  constructor(readonly name: string) {}
  hear(word: string): void {
    said.push(`${this.name}:${word}`);
  }
  answer(word: string): void {
    said.push(`${this.name}!${word}`);
  }
}

test("a listener has one callback and keeps its turn when it changes it", () => {
  const message = new Delegate<[string]>();
  const [a, b] = [new Listener("a"), new Listener("b")];
  message.addDelegate(a.hear, a);
  message.addDelegate(b.hear, b);
  message.addDelegate(a.answer, a);
  message.executeDelegates("1");
  expect(heard()).toBe("a!1 b:1");

  message.removeDelegate(a.hear, a);
  message.executeDelegates("2");
  expect(heard()).toBe("a!2 b:2");

  message.addDelegate(a.hear, a);
  message.removeDelegate(a.hear);
  message.executeDelegates("3");
  expect(heard()).toBe("");
});

test("listeners come and go while a message is on its way", () => {
  const message = new Delegate<[string]>();
  const [first, leaving, coming] = [new Listener("first"), new Listener("leaving"), new Listener("coming")];
  message.addDelegate(() => {
    message.removeDelegate(leaving.hear, leaving);
    message.addDelegate(coming.hear, coming);
  }, first);
  message.addDelegate(leaving.hear, leaving);
  message.executeDelegates("now");
  expect(heard()).toBe("coming:now");
});
