import { Component, type Label, type Node } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { QuestTargetID } from "../../data/Enums_Kelm";
import { GamingData_Kelm as Data } from "../../data/GamingData_Kelm";
import { AssetLoader_Kelm } from "../../framework/assets/AssetLoader_Kelm";
import { ItemAndRewardManager_Kelm } from "../../framework/items/ItemAndRewardManager_Kelm";
import { DelegateManager_Kelm as Messages } from "../../framework/messages/DelegateManager_Kelm";
import { StringUtils } from "../../framework/utils/StringUtils";
import { LocalDataManager_Kelm } from "../../record/LocalDataManager_Kelm";
import { EnemyManager_Kelm } from "../enemies/EnemyManager_Kelm";
import { loadNewcomers, type Newcomer, pickNewcomer, sendIn } from "../enemies/spawning/newcomers";
import { GamingUI_Kelm } from "../hud/GamingUI_Kelm";
import { openNextDifficulty } from "../openNextDifficulty";
import { StandOverData_Kelm as Kept } from "./StandOverData_Kelm";
import { StandOverUtil_Kelm } from "./StandOverUtil_Kelm";

/** Until these seconds, so many enemies are kept alive. After the last, nobody comes any more. */
const STAGES = [
  { until: 30, alive: 30 },
  { until: 60, alive: 60 },
  { until: 180, alive: 100 },
] as const;

/** Every enemy of the field goes without a fight. */
const CLEAR_FIELD = -2;

const levelAt = (difficulty: number): number => Math.floor(difficulty ** 2.3 + 2 * difficulty + 20);

/** An endurance battle: whoever falls is replaced, their number grows, and the hero has to stand until the time is up. */
export class Endurance extends Component {
  declare private clock: Label;
  private readonly records = LocalDataManager_Kelm.getInstance();
  private readonly difficulty = this.records.playerData.standOver_curDifficulty;
  private foes: Newcomer[][] = [];
  /** Enemies who are there or on their way. */
  private expected = 0;
  private kills = 0;

  /** The horde gathers while the player arms himself. */
  async prepare(display: Node): Promise<void> {
    this.clock = (display.getComponent(GamingUI_Kelm) as GamingUI_Kelm).lbl_time;
    // he falls only once
    Data.isRevived = true;
    Data.wave = 1;
    Data.maxWave = 1;
    this.clearSheet();
    const [foes, times] = await Promise.all([
      loadNewcomers(Asset.APK_JsonPath_StandOverConfig, this.difficulty),
      AssetLoader_Kelm.getJsonData(Asset.APK_JsonPath_StandOverTimeConfig),
    ]);
    if (!this.isValid) return;
    this.foes = foes;
    const [rows = []] = Object.values((times ?? {}) as Record<string, { Time: number }[]>);
    Data.lastTime = rows[this.difficulty - 1]?.Time ?? 60;
    this.showTime();
    Messages.onShowDia.executeDelegates(Asset.APK_UIDia_StandOverDiaSelectSkill, () => this.begin());
  }

  override onDestroy(): void {
    this.stopListening();
  }

  private begin(): void {
    Data.onIncreaseExp = () => this.onKill();
    Messages.onGamimgTimeChange.addDelegate(this.onSecond, this);
    Messages.onShowResultView.addDelegate(this.end, this);
  }

  private stopListening(): void {
    Messages.onGamimgTimeChange.removeDelegate(this.onSecond, this);
    Messages.onShowResultView.removeDelegate(this.end, this);
  }

  /** The rows of the chapter whose ground it is. */
  private clearSheet(): void {
    EnemyManager_Kelm.ins.list_EnemyGenerateData.length = 0;
    EnemyManager_Kelm.ins.list_EnemyGenerators.length = 0;
  }

  private onSecond(): void {
    this.topUp();
    Data.lastTime = Math.max(0, Data.lastTime - 1);
    this.showTime();
    if (Data.lastTime === 0) this.end();
  }

  private onKill(): void {
    this.kills++;
    this.expected--;
    this.topUp();
  }

  private showTime(): void {
    this.clock.text = StringUtils.Format_Time_mmss(Data.lastTime);
  }

  private topUp(): void {
    const stage = STAGES.findIndex(({ until }) => Data.timer < until);
    const wanted = STAGES[stage]?.alive ?? 0;
    const missing = wanted - this.expected;
    this.expected = Math.max(this.expected, wanted);
    for (let i = 0; i < missing; i++) this.send(wanted, this.foes[stage] ?? []);
  }

  private send(wanted: number, foes: readonly Newcomer[]): void {
    if (EnemyManager_Kelm.ins.getEnemyCount() >= wanted) {
      this.expected = wanted;
      return;
    }
    const foe = pickNewcomer(foes);
    if (foe) sendIn(foe, foe.enemyLvRatio * levelAt(this.difficulty));
  }

  /** The time is up, he has fallen, or the player gives up: each pays the same, but only who stands reaches the next. */
  private end(): void {
    this.stopListening();
    Data.gamePauseState += 1;
    this.clearSheet();
    EnemyManager_Kelm.ins.onSpecialEvent(CLEAR_FIELD);
    const { ids, counts } = StandOverUtil_Kelm.getReward(this.difficulty);
    Kept.useTicket();
    Kept.updateMaxKillAndReward(
      this.kills,
      counts.reduce((sum, count) => sum + count, 0),
    );
    if (Data.lastTime <= 0) void openNextDifficulty("standover", this.difficulty);
    Messages.onQuestProgressIncr.executeDelegates(QuestTargetID.KillEnemy, this.kills);
    ItemAndRewardManager_Kelm.getInstance().onGetReward_1(ids, counts, true, () =>
      Messages.onBackMainScene.executeDelegates(),
    );
  }
}
