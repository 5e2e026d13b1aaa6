/** What the operator enters for Douyin. */
export const douyinSettings = {
  appId: "",
  videoUnit: "",
  /** Page of the music under a recorded battle. */
  music: "",
};
