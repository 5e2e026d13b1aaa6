import { Component, type Label } from "#engine";
import type { InfoType_Kelm } from "../../data/Enums_Kelm";
import { PlayerInfoUtils_Kelm } from "../PlayerInfoUtils_Kelm";
import type { Trend } from "./Trend";

const BETTER = 0x00ca05;
const WORSE = 0xfe341e;

/** One attribute of a piece, and how it compares with what is worn. */
export class AttributeRow extends Component {
  lbl_name!: Label;
  lbl_value!: Label;
  trend: Trend | null = null;
  lbl_change: Label | null = null;

  show(type: InfoType_Kelm, value: number, worn = value): void {
    const change = value - worn;
    this.lbl_name.text = PlayerInfoUtils_Kelm.getInfoNameByInfoType(type);
    this.lbl_value.text = String(value);
    this.trend?.show(change);
    if (!this.lbl_change) return;
    this.lbl_change.text = change === 0 ? "" : `(${signed(change)})`;
    this.lbl_change.node.color = change > 0 ? BETTER : WORSE;
  }
}

/** With its sign, also where it is a plus. */
const signed = (change: number): string => (change < 0 ? String(change) : `+${change}`);

/** Writes by how much something changes the combat power. */
export function writeScoreChange(label: Label, change: number): void {
  label.text = signed(change);
  label.outlineColor = change < 0 ? 0x841c00 : 0x04a500;
}

/** The arrows of some rows stand one below the other, behind the longest value. */
export function alignTrends(rows: readonly AttributeRow[]): void {
  const widest = Math.max(...rows.map(({ lbl_value }) => lbl_value.node.width));
  for (const { lbl_value, lbl_change, trend } of rows) {
    if (trend) trend.node.x = lbl_value.node.x + widest + 25;
    if (lbl_change) lbl_change.node.x = lbl_value.node.x + widest + 40;
  }
}
