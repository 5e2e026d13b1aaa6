import type { Agent } from "./Agent";
import { sqr } from "./CrowdMath";

const MAX_LEAF_SIZE = 10;

/** A stretch of the tree's agents, with the box around them. */
class AgentTreeNode {
  begin = 0;
  end = 0;
  /** Numbers of the two halves; a leaf has none. */
  left = 0;
  right = 0;
  minX = 0;
  maxX = 0;
  minY = 0;
  maxY = 0;

  distSq({ position_ }: Agent): number {
    const { x, y } = position_;
    return (
      sqr(Math.max(0, this.minX - x)) +
      sqr(Math.max(0, x - this.maxX)) +
      sqr(Math.max(0, this.minY - y)) +
      sqr(Math.max(0, y - this.maxY))
    );
  }
}

/** Finds the neighbours of an agent without asking everybody. It is built anew for each step, out of the same records. */
export class KdTree {
  private readonly agents: Agent[] = [];
  /** Where they are, x and y in turn: most of them turn out to be too far away, and need not be asked themselves. */
  private places = new Float64Array(64);
  private readonly nodes: AgentTreeNode[] = [];

  buildAgentTree(agents: readonly Agent[]): void {
    for (let i = 0; i < agents.length; i++) this.agents[i] = agents[i] as Agent;
    this.agents.length = agents.length;
    while (this.nodes.length < 2 * agents.length) this.nodes.push(new AgentTreeNode());
    if (agents.length > 0) this.build(0, agents.length, 0);
    if (this.places.length < 2 * agents.length) this.places = new Float64Array(4 * agents.length);
    for (let i = 0; i < agents.length; i++) {
      const { x, y } = (this.agents[i] as Agent).position_;
      this.places[2 * i] = x;
      this.places[2 * i + 1] = y;
    }
  }

  /** Offers the agent all that may be near enough, the nearer halves first. */
  computeAgentNeighbors(agent: Agent, number = 0): void {
    const node = this.nodes[number] as AgentTreeNode;
    if (node.left === 0) {
      this.offer(node, agent);
      return;
    }
    const left = (this.nodes[node.left] as AgentTreeNode).distSq(agent);
    const right = (this.nodes[node.right] as AgentTreeNode).distSq(agent);
    const isLeftFirst = left < right;
    if (Math.min(left, right) >= agent.rangeSq) return;
    this.computeAgentNeighbors(agent, isLeftFirst ? node.left : node.right);
    if (Math.max(left, right) < agent.rangeSq) this.computeAgentNeighbors(agent, isLeftFirst ? node.right : node.left);
  }

  private offer({ begin, end }: AgentTreeNode, agent: Agent): void {
    const { places } = this;
    const { x, y } = agent.position_;
    for (let i = begin; i < end; i++) {
      const distSq = sqr((places[2 * i] as number) - x) + sqr((places[2 * i + 1] as number) - y);
      if (distSq < agent.rangeSq) agent.insertAgentNeighbor(this.agents[i] as Agent, distSq);
    }
  }

  private build(begin: number, end: number, number: number): void {
    const node = this.nodes[number] as AgentTreeNode;
    node.begin = begin;
    node.end = end;
    this.measure(node);
    if (end - begin <= MAX_LEAF_SIZE) {
      node.left = node.right = 0;
      return;
    }
    const middle = Math.max(begin + 1, this.partition(node));
    node.left = number + 1;
    node.right = number + 2 * (middle - begin);
    this.build(begin, middle, node.left);
    this.build(middle, end, node.right);
  }

  private measure(node: AgentTreeNode): void {
    node.minX = node.minY = Number.POSITIVE_INFINITY;
    node.maxX = node.maxY = Number.NEGATIVE_INFINITY;
    for (let i = node.begin; i < node.end; i++) {
      const { x, y } = (this.agents[i] as Agent).position_;
      node.minX = Math.min(node.minX, x);
      node.maxX = Math.max(node.maxX, x);
      node.minY = Math.min(node.minY, y);
      node.maxY = Math.max(node.maxY, y);
    }
  }

  /** Moves the agents of the lower half of the longer side to the front, and returns where the others begin. */
  private partition({ begin, end, minX, maxX, minY, maxY }: AgentTreeNode): number {
    const { agents } = this;
    const isWide = maxX - minX > maxY - minY;
    const middle = isWide ? (minX + maxX) / 2 : (minY + maxY) / 2;
    let left = begin;
    let right = end;
    while (left < right) {
      const agent = agents[left] as Agent;
      if ((isWide ? agent.position_.x : agent.position_.y) < middle) {
        left++;
        continue;
      }
      right--;
      agents[left] = agents[right] as Agent;
      agents[right] = agent;
    }
    return left;
  }
}
