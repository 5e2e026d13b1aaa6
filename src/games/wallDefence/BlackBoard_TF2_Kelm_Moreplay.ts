import { Component, type Node } from "#engine";
import type { TF2_BBType } from "./Enum_TF2_Kelm_MorePlay";

type OnValue = (value: number) => void;
type OnAny = (key: TF2_BBType, value: number) => void;

let boards = 0;

/** What is known about somebody at the wall: whoever wants to hear of a change listens here. */
export class BlackBoard_TF2_Kelm_Moreplay extends Component {
  /** Keeps its news apart from those of every other board. */
  private readonly _eventPreKey = `BlackBoard_TF2_Kelm_${boards++}`;
  private readonly _data = new Map<TF2_BBType, number>();
  /** What is being announced: a listener cannot change it. */
  private readonly _dispatherKeys = new Set<TF2_BBType>();

  get(key: TF2_BBType): number | undefined {
    return this._data.get(key);
  }

  set(key: TF2_BBType, value: number): void {
    const { node, _eventPreKey: name, _dispatherKeys: announced } = this;
    if (announced.has(key)) return;
    announced.add(key);
    this._data.set(key, value);
    try {
      node.emit(`${name}_all`, key, value);
      node.emit(`${name}_${key}`, value);
    } finally {
      announced.delete(key);
    }
  }

  has(key: TF2_BBType): boolean {
    return this._data.has(key);
  }

  remove(key: TF2_BBType): void {
    this._data.delete(key);
  }

  clear(): void {
    this._data.clear();
  }

  on(key: TF2_BBType, callback: OnValue, target: object): void {
    this.node.on(`${this._eventPreKey}_${key}`, callback, target);
  }

  once(key: TF2_BBType, callback: OnValue, target: object): void {
    this.node.once(`${this._eventPreKey}_${key}`, callback, target);
  }

  off(key: TF2_BBType, callback: OnValue, target: object): void {
    this.node.off(`${this._eventPreKey}_${key}`, callback, target);
  }

  onAll(callback: OnAny, target: object): void {
    this.node.on(`${this._eventPreKey}_all`, callback, target);
  }

  onceAll(callback: OnAny, target: object): void {
    this.node.once(`${this._eventPreKey}_all`, callback, target);
  }

  offAll(callback: OnAny, target: object): void {
    this.node.off(`${this._eventPreKey}_all`, callback, target);
  }
}

/** What the board of somebody says; nothing is 0. */
export const read = (node: Node, key: TF2_BBType): number =>
  node.getComponent(BlackBoard_TF2_Kelm_Moreplay)?.get(key) ?? 0;
