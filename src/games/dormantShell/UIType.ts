/** Names of the shell's panels, which are also the names of their nodes. */
export const UIType = {
  PreStartUI: "PreStartUI",
  StartUI: "StartUI",
  GameUI: "GameUI",
  SettingUI: "SettingUI",
  ExitUI: "ExitUI",
  FailUI: "FailUI",
  SuccUI: "SuccUI",
} as const;
