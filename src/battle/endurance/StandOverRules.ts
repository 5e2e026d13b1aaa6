import { Panel } from "../../framework/dialogs/Panel";

/** What an endurance battle is about; a tap beside it closes it. */
export class StandOverRules extends Panel {
  override aniTime_hide = 0.25;

  protected override onInitEvent(): void {}
}
