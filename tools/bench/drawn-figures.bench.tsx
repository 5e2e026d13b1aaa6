import { performance } from "node:perf_hooks";
import { director, instantiate, prefab, Sprite, SpriteFrame, scene, view } from "#engine";
import { Headless } from "#engine/headless";
import { Painter } from "../../src/engine/draw/painter";
import type { Benchmark } from "./benchmark";

const FIGURES = 500;

const atlas = { file: "atlas.webp", bundle: "", width: 1024, height: 1024 };
const picture = new SpriteFrame("picture", [0, 0, 0, 100, 120, 1, 100, 120, 0, 0], [atlas]);

const figure = prefab(
  <node>
    <Sprite spriteFrame={picture} />
    <node y={20}>
      <Sprite spriteFrame={picture} />
      <node x={30} angle={20}>
        <Sprite spriteFrame={picture} />
      </node>
    </node>
  </node>,
);

export default {
  name: "500 moving figures of three sprites, sorted by foot and made ready for the graphics chip",
  limit: 0.4,
  async prepare() {
    const game = new Headless();
    const field = await director.launch(scene());
    const figures = Array.from({ length: FIGURES }, () => {
      const node = instantiate(figure);
      node.setPosition((Math.random() - 0.5) * view.width, (Math.random() - 0.5) * view.height);
      field.addChild(node);
      return { node, speed: Math.random() * 4 - 2 };
    });
    const painter = new Painter();
    const frame = async (): Promise<number> => {
      for (const one of figures) {
        const { node } = one;
        if (Math.abs(node.y + one.speed) > view.height / 2) one.speed = -one.speed;
        node.setPosition(node.x, node.y + one.speed);
        node.zIndex = -node.y;
      }
      const start = performance.now();
      painter.paint(field);
      return performance.now() - start;
    };
    return { frame, about: () => `${painter.quads.count} quads`, close: () => game.close() };
  },
} satisfies Benchmark;
