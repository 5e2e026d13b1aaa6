import { Component } from "#engine";
import { Platforms_Android } from "../hosts/Platforms_Android";

/** Gets in touch with the Android app around the game, if there is one. */
export class SDKinit extends Component {
  override onLoad(): void {
    Platforms_Android.getInstance().onInit();
  }
}
