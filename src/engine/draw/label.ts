import { Component } from "../core/component";

/**
 * Shows text in its node's colour. Its measured size is the same without a screen, since the widths of all characters
 * come with the fonts.
 */
export class Label extends Component {
  text = "";
  /** The brush for titles and buttons, the plain face for everything else. */
  font: "sans" | "brush" = "sans";
  fontSize = 26;
  lineHeight = 0;
  align: "left" | "center" | "right" = "center";
  verticalAlign: "top" | "center" | "bottom" = "center";
  /**
   * "none": the node takes the text's size; "wrap": lines break at the node's width and its height follows;
   * "shrink": the text gets smaller until it fits the node; "clip": what does not fit is cut off.
   */
  overflow: "none" | "wrap" | "shrink" | "clip" = "none";
  outline = 0;
  outlineColor = 0x2a2320;
}
