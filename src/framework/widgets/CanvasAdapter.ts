import { Component, view } from "#engine";

/** Lets the whole design area be seen on every screen: a wider one shows more at its sides, a taller one above and below. */
export class CanvasAdapter extends Component {
  override onLoad(): void {
    view.on("resize", this.fit, this);
    this.fit();
  }

  override onDestroy(): void {
    view.off("resize", this.fit, this);
  }

  private fit(): void {
    const { isBroad } = view;
    if (view.fitHeight !== isBroad || view.fitWidth === isBroad) view.setFit(!isBroad, isBroad);
  }
}
