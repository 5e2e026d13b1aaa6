import { Component } from "#engine";
import type { ActivityRecord } from "../data/PlayerData_Kelm";

/** A page of an activity. */
export abstract class ActivityPage extends Component {
  /** Shows how things stand, whenever the page comes into view and when time has changed something. */
  abstract show(activity: string, record: ActivityRecord): void;
}
