/** What the operator enters for Kuaishou. */
export const kuaishouSettings = {
  appId: "",
  videoUnit: "",
};
