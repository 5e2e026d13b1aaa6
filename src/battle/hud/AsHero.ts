import { Component, type Node, type Skeleton } from "#engine";
import { ordinary } from "../modes/Mode";
import { mode } from "../modes/modes";

/** Shows whoever fights in this battle. */
export class AsHero extends Component {
  figure!: Skeleton;
  /** Where there is a picture of the usual hero, it is seen instead of his figure. */
  picture: Node | null = null;

  override onEnable(): void {
    const { heroFigure } = mode();
    const isInPicture = this.picture !== null && heroFigure === ordinary.heroFigure;
    if (this.picture) this.picture.active = isInPicture;
    this.figure.node.active = !isInPicture;
    if (!isInPicture) this.figure.figure = heroFigure;
  }
}
