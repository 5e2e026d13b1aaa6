import { Component } from "#engine";

/** A view of the tower's scene, or a dialog over it; lies on the node of its name, which `TrialDia_Kelm` shows. */
export abstract class TrialPage extends Component {
  /** Opens it, with all that has to happen before. */
  abstract enter(): void | Promise<void>;
}
