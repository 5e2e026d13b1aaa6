import { Component, type Node } from "#engine";

/** Leads to a page of an activity, and stands out while that is open. */
export class PageTab extends Component {
  highlight!: Node;
  plain!: Node;
  dot!: Node;

  choose(isChosen: boolean): void {
    this.highlight.active = isChosen;
    this.plain.active = !isChosen;
  }
}
