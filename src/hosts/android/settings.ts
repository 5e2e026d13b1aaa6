/** What the operator enters for the Android app. */
export const androidSettings = {
  /** Class that the app calls for the game. The app in docs/hosts.md needs none; others may show no video without it. */
  classname: "",
};
