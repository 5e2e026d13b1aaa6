import { performance } from "node:perf_hooks";
import { director, instantiate, Label, prefab, scene, view } from "#engine";
import { Headless } from "#engine/headless";
import type { Glyph, GlyphSource } from "../../src/engine/draw/glyph";
import { Painter } from "../../src/engine/draw/painter";
import type { Benchmark } from "./benchmark";

const NUMBERS = 200;
/** How many of them say something new in each frame. */
const NEW = 20;

const number = prefab(
  <node>
    <Label fontSize={40} outline={4} />
  </node>,
);

/** Knows the ten digits, as a page does after the first blows. */
class Digits implements GlyphSource {
  private readonly texture = { file: "letters", bundle: "", width: 1024, height: 1024 };
  private readonly known = new Map<string, Glyph>();

  find(_: string, character: string, size: number): Glyph {
    let glyph = this.known.get(character);
    if (!glyph) {
      const box = { left: 0, bottom: 0, right: size * 0.6, top: size, hasColors: false };
      glyph = { texture: this.texture, size: Math.round(size), u0: 0, v0: 1, u1: 1, v1: 0, ...box, isGone: false };
      this.known.set(character, glyph);
    }
    return glyph;
  }
}

export default {
  name: "200 damage numbers on their way, 20 of them new",
  limit: 0.4,
  async prepare() {
    const game = new Headless();
    const field = await director.launch(scene());
    const labels = Array.from({ length: NUMBERS }, () => {
      const node = instantiate(number);
      node.setPosition((Math.random() - 0.5) * view.width, (Math.random() - 0.5) * view.height);
      field.addChild(node);
      return node.getComponent(Label) as Label;
    });
    const painter = new Painter();
    painter.glyphs = new Digits();
    let next = 0;
    const frame = async (): Promise<number> => {
      const start = performance.now();
      for (let i = 0; i < NEW; i++) {
        next = (next + 1) % NUMBERS;
        (labels[next] as Label).text = String(1000 + Math.floor(Math.random() * 9000));
      }
      for (const { node } of labels) node.y += 0.01;
      game.stepNow();
      painter.paint(field);
      return performance.now() - start;
    };
    return { frame, about: () => `${painter.quads.count} quads`, close: () => game.close() };
  },
} satisfies Benchmark;
