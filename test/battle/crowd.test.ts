import { beforeEach, expect, test } from "vitest";
import type { Agent } from "../../src/battle/crowd/Agent";
import { Simulator } from "../../src/battle/crowd/Simulator";
import { Vector2 } from "../../src/battle/crowd/Vector2";

const crowd = Simulator.Instance;
const RADIUS = 20;

beforeEach(() => {
  crowd.clear();
  crowd.setAgentDefaults(120, 6, 5, 0, RADIUS, 100);
  crowd.setTimeStep(1 / 60);
});

function walker(x: number, y: number, speed = new Vector2()): Agent {
  const agent = crowd.addNewAgent(new Vector2(x, y)) as Agent;
  crowd.setAgentPrefVelocity(agent.index_, speed);
  return agent;
}

const distance = (a: Readonly<Vector2>, b: Readonly<Vector2>): number => Vector2.abs(a.moins(b));

test("a ring of walkers changes sides, nobody too fast and nobody run into", () => {
  const ring = Array.from({ length: 20 }, (_, i) => {
    const angle = (i / 20) * 2 * Math.PI;
    const start = new Vector2(400 * Math.cos(angle), 400 * Math.sin(angle));
    return { agent: walker(start.x, start.y), goal: start.mul_k(-1) };
  });
  let nearest = Number.POSITIVE_INFINITY;
  let fastest = 0;
  for (let i = 0; i < 60 * 12; i++) {
    for (const { agent, goal } of ring) {
      const { x, y } = goal.moins(agent.position_);
      // a little to the left, or all of them would stand before each other for ever
      crowd.setAgentPrefVelocity(agent.index_, new Vector2(x - y / 50, y + x / 50));
    }
    crowd.doStep();
    for (const { agent } of ring) {
      fastest = Math.max(fastest, Vector2.abs(agent.velocity_));
      for (const { agent: other } of ring) {
        if (other !== agent) nearest = Math.min(nearest, distance(agent.position_, other.position_));
      }
    }
  }
  expect(nearest).toBeGreaterThan(2 * RADIUS - 0.01);
  expect(fastest).toBeCloseTo(100);
  for (const { agent, goal } of ring) expect(distance(agent.position_, goal)).toBeLessThan(5);
});

test.each([
  ["two ordinary enemies", 10000, 10000, 0.5],
  ["an ordinary enemy and an elite", 10000, 500, 0.952],
  ["a newcomer and an ordinary enemy", 100, 10000, 0.0099],
])("%s that overlap step apart, each by his weight", (_, weight, otherWeight, share) => {
  const left = walker(0, 0);
  const right = walker(2 * RADIUS - 1, 0);
  left.avoidenceWeight_ = weight;
  crowd.setAgentAvoidenceWeight(right.index_, otherWeight);
  crowd.doStep();
  expect(left.position_.x).toBeCloseTo(-share, 3);
  expect(right.position_.x).toBeCloseTo(2 * RADIUS - share, 3);
});

test("enemies that stand on the same spot part", () => {
  const pair = [walker(7, 7), walker(7, 7)] as const;
  for (let i = 0; i < 60; i++) crowd.doStep();
  expect(distance(pair[0].position_, pair[1].position_)).toBeCloseTo(2 * RADIUS);
});

test("agents keep their index up to date and get a new id with each life", () => {
  const [first, second, third] = [walker(0, 0), walker(500, 0), walker(1000, 0)];
  expect([first, second, third].map((agent) => agent.index_)).toEqual([0, 1, 2]);
  const oldId = first.id_;
  expect(crowd.removeAgent(oldId)).toBe(true);
  crowd.addAgent(first, new Vector2(-300, 0));
  crowd.setAgentPosition(first.index_, new Vector2(-400, 0));
  expect(first.position_.x).toBe(-400);
  expect(crowd.removeAgent(oldId)).toBe(false);
  crowd.doStep();
  expect([second, third, first].map((agent) => agent.index_)).toEqual([0, 1, 2]);
  expect(crowd.getNumAgents()).toBe(3);
  expect(crowd.getGlobalTime()).toBeCloseTo(1 / 60);
});

test("nobody walks through a wall", () => {
  crowd.setAgentDefaults(120, 6, 5, 1, RADIUS, 100);
  expect(crowd.addObstacle([new Vector2(0, 0)])).toBe(-1);
  expect(crowd.addObstacle([new Vector2(100, -200), new Vector2(100, 200)])).toBe(0);
  crowd.processObstacles();
  const agent = walker(0, 0, new Vector2(100, 30));
  for (let i = 0; i < 60 * 5; i++) crowd.doStep();
  expect(agent.position_.x).toBeGreaterThan(75);
  expect(agent.position_.x).toBeLessThan(100 - RADIUS + 0.01);
  expect(agent.position_.y).toBeGreaterThan(100);
  expect(crowd.queryVisibility(new Vector2(), new Vector2(200, 0), 0)).toBe(false);
  expect(crowd.queryVisibility(new Vector2(0, 250), new Vector2(200, 250), 40)).toBe(true);
  expect(crowd.queryVisibility(new Vector2(0, 250), new Vector2(200, 250), 60)).toBe(false);
});
