import { Component, type Label, type Sprite } from "#engine";

/** Shows one new part of the game. */
export class UnlockCard extends Component {
  icon!: Sprite;
  lbl_name!: Label;
  lbl_desc!: Label;
}
