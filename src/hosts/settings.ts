/**
 * What the operator of the game enters for its hosts. All of it ends up on the players' devices: nothing secret may
 * stand here. Without an address or an id, the game does without the feature.
 */
export const hostSettings = {
  /** Class of the Android app that the game calls. */
  androidBridgeClass: "",
  /** What shared games and recorded battles are called. */
  title: "江湖",
  /** Address of the server that is told which campaign brought a player, without a slash at its end. */
  attributionServer: "",
  douyin: {
    appId: "",
    videoUnit: "",
    /** Page of the music under a recorded battle. */
    music: "",
    /** It is told which campaign brought a player, for which he is logged in. */
    isTTBuyUser: false,
  },
  weChat: {
    videoUnit: "",
    /** Pictures that the host has approved; each share shows one of them. */
    shareImages: [] as { id: string; url: string }[],
  },
  kuaishou: {
    /** The build is for Kuaishou: its features stand in the place of the other hosts'. */
    isHost: import.meta.env.VITE_HOST === "kuaishou",
    appId: "",
    videoUnit: "",
  },
};
