/** What the operator of the game enters for its hosts. */
export const hostSettings = {
  /** Class of the Android app that the game calls. */
  androidBridgeClass: "",
};
