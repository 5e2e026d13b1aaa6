import { expect, test } from "vitest";
import { Component, director, Node, scene } from "#engine";
import { Headless } from "#engine/headless";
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

test("a component hears until it is disabled, and what it asked for in its load step until it is destroyed", async () => {
  const message = new Delegate<[string]>();
  const answer = (when: string) => (word: string) => void said.push(`${when}:${word}`);
  class LoadedEar extends Component {
    override onLoad(): void {
      message.heardBy(this, answer("loaded"));
    }
  }
  class EnabledEar extends Component {
    override onEnable(): void {
      message.heardBy(this, answer("enabled"));
    }
  }
  const game = new Headless();
  const root = await director.launch(scene());
  const node = new Node();
  const ears = [node.addComponent(LoadedEar), node.addComponent(EnabledEar)];
  root.addChild(node);
  for (const word of ["1", "2", "3"]) {
    for (const ear of ears) ear.enabled = word !== "2";
    message.executeDelegates(word);
  }
  expect(heard()).toBe("loaded:1 enabled:1 loaded:2 loaded:3 enabled:3");
  node.destroy();
  await game.step();
  message.executeDelegates("4");
  expect(heard()).toBe("");
  game.close();
});
