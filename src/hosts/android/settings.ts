/** What the operator enters for the Android app. */
export const androidSettings = {
  /** Class of the app that the game calls. */
  classname: "",
};
