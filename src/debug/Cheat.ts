/** A row of a panel. Without an act it only says something. */
export interface Cheat {
  text: string;
  act?: () => void;
  /** The panel goes first. */
  closes?: boolean;
}
