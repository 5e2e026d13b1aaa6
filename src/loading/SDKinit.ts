import { Component } from "#engine";
import { enterHost } from "../hosts/everyHost";

/** Gets in touch with the host around the game, if there is one. */
export class SDKinit extends Component {
  override onLoad(): void {
    enterHost(this.node);
  }
}
