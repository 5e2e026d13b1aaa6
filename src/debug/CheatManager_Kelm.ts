import { AFTER_SCENE_LAUNCH, director, input, KEY_UP, type Node } from "#engine";
import { Config_Kelm as Config } from "../data/Config_Kelm";
import { ItemType_Kelm as Item } from "../data/Enums_Kelm";
import { GamingData_Kelm as Data } from "../data/GamingData_Kelm";
import { LocalDataManager_Kelm } from "../record/LocalDataManager_Kelm";
import { menuCheats } from "./menuCheats";
import { openPanel, placeButton, placeCounter } from "./panel";

const MENU = "Kelm_main";
const BATTLES = ["Kelm_vrin", "Kelm_westSwim", "Kelm_goldPig", "TimeLimitedActivity_vrin"];
const KEYS = 30;

/** Buttons and keys with which the game can be tried out. Only a build for those who make it has them. */
export class CheatManager_Kelm {
  private static instance: CheatManager_Kelm | null = null;
  private buttons: Node[] = [];

  static getInstance(): CheatManager_Kelm {
    CheatManager_Kelm.instance ??= new CheatManager_Kelm();
    return CheatManager_Kelm.instance;
  }

  private constructor() {
    director.on(AFTER_SCENE_LAUNCH, this.onInitBtn, this);
    input.on(KEY_UP, this.onKey, this);
  }

  private get scene(): string {
    return director.scene?.name ?? "";
  }

  private onInitBtn(): void {
    if (!Config.isDedug || this.buttons.some(({ isValid }) => isValid)) return;
    this.buttons = [];
    if (this.scene === MENU) this.buttons = [placeButton("debug", 0, () => openPanel(menuCheats()))];
    if (BATTLES.includes(this.scene)) void this.onInitVRINSceneDebugBtn();
  }

  private async onInitVRINSceneDebugBtn(): Promise<void> {
    const { battleCheats, weaponCheats } = await import("./battleCheats");
    if (!BATTLES.includes(this.scene)) return;
    const open = (cheats: typeof battleCheats) => (): void => {
      Data.gamePauseState += 1;
      openPanel(cheats(), () => {
        Data.gamePauseState -= 1;
      });
    };
    this.buttons = [placeButton("debug", 200, open(battleCheats)), placeButton("测试武器", 360, open(weaponCheats))];
    const layers = Data.GameObjNode?.parent;
    if (layers) this.buttons.push(placeCounter(layers));
  }

  private onKey(code: string): void {
    if (this.scene === MENU && code === "KeyK") {
      const records = LocalDataManager_Kelm.getInstance();
      records.playerData.item_addCountById(Item.c_boxKey, KEYS);
      records.onSaveData();
    }
    if (BATTLES.includes(this.scene)) void import("./battleCheats").then(({ battleKeys }) => battleKeys[code]?.());
  }
}

CheatManager_Kelm.getInstance();
