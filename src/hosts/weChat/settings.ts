/** What the operator enters for WeChat. */
export const weChatSettings = {
  appId: "",
  videoUnit: "",
  /** Pictures that the host has approved; each share shows one of them. */
  shareImages: [] as { id: string; url: string }[],
};
