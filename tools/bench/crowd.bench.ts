import type { Agent } from "../../src/battle/crowd/Agent";
import { Simulator } from "../../src/battle/crowd/Simulator";
import { Vector2 } from "../../src/battle/crowd/Vector2";
import type { Benchmark } from "./benchmark";

const ENEMIES = 150;
const SPEED = 80;

export default {
  name: "150 enemies that crowd round a running hero",
  limit: 0.5,
  prepare() {
    const crowd = Simulator.Instance;
    crowd.clear();
    crowd.setAgentDefaults(120, 6, 5, 0, 30, 2 * SPEED);
    crowd.setTimeStep(1 / 60);
    const enemies = Array.from({ length: ENEMIES }, (_, i) => {
      const angle = i * 2.4;
      return crowd.addNewAgent(new Vector2(30 * i * Math.cos(angle), 30 * i * Math.sin(angle))) as Agent;
    });
    const way = new Vector2();
    const frame = (): void => {
      const time = crowd.getGlobalTime() / 4;
      const heroX = 600 * Math.cos(time);
      const heroY = 600 * Math.sin(time);
      for (const { index_, position_ } of enemies) {
        way.set(heroX - position_.x, heroY - position_.y);
        const speed = SPEED / Math.sqrt(way.x * way.x + way.y * way.y);
        way.set(way.x * speed, way.y * speed);
        crowd.setAgentPrefVelocity(index_, way);
      }
      crowd.doStep();
    };
    return { frame, close: () => crowd.clear() };
  },
} satisfies Benchmark;
