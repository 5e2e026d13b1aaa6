import { Component, type Node, stopTweens, tween, view } from "#engine";

const AWAY = -600;
/** From its middle to the tip of a wing. */
const WING = 200;
const HERE = -200;

/** A wooden kite that brings a box, and flies away again. */
export class lvQuorl_UAVCtrl extends Component {
  Box!: Node;

  fly(gunner: Node): void {
    const { node, Box } = this;
    const away = Math.min(AWAY, -view.width / 2 - WING);
    stopTweens(node);
    stopTweens(Box);
    node.active = true;
    node.x = away;
    Object.assign(Box, { x: 0, y: -68, opacity: 255 });
    tween(node)
      .to(0.5, { x: HERE }, "backInOut")
      .delay(1.75)
      .to(0.5, { x: away }, "backInOut")
      .call(() => {
        node.active = false;
      })
      .start();
    tween(Box)
      .delay(0.75)
      .to(1, { x: (gunner.x - HERE) / node.scale, y: (gunner.y + 60 - node.y) / node.scale })
      .to(0.5, { opacity: 0 })
      .start();
  }
}
