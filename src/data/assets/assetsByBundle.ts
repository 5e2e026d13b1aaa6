import main from "../../../bundles/Kelm_1_main/keys";
import trial from "../../../bundles/Kelm_1_trial/keys";
import vrin from "../../../bundles/Kelm_1_vrin/keys";
import commonGame from "../../../bundles/Kelm_2_commonGame/keys";
import common from "../../../bundles/Kelm_3_common/keys";
import beginnerGift from "../../../bundles/Kelm_beginnerGift/keys";
import dailyGift from "../../../bundles/Kelm_dailyGift/keys";
import explore from "../../../bundles/Kelm_explore/keys";
import foxDate from "../../../bundles/Kelm_foxDate/keys";
import functionPreview from "../../../bundles/Kelm_functionpreview/keys";
import pourBullet from "../../../bundles/Kelm_gamePourBullet/keys";
import gamingBox from "../../../bundles/Kelm_gamingBox3/keys";
import gongfa from "../../../bundles/Kelm_gongfa/keys";
import infoDetail from "../../../bundles/Kelm_infoDetail/keys";
import knifeDurability from "../../../bundles/Kelm_knifeDurability/keys";
import langYa from "../../../bundles/Kelm_langya/keys";
import morePlay from "../../../bundles/Kelm_MorePlay/keys";
import newSkillOrModule from "../../../bundles/Kelm_newSkillOrModule/keys";
import notice from "../../../bundles/Kelm_notice/keys";
import openBox from "../../../bundles/Kelm_openBox/keys";
import quests from "../../../bundles/Kelm_quests/keys";
import sdk from "../../../bundles/Kelm_SDK/keys";
import setting from "../../../bundles/Kelm_setting/keys";
import shiFang from "../../../bundles/Kelm_shifang/keys";
import signIn from "../../../bundles/Kelm_signIn/keys";
import skin from "../../../bundles/Kelm_skin/keys";
import subModeThreeElimination from "../../../bundles/Kelm_sm_threeElimination/keys";
import subModeGoldPig from "../../../bundles/Kelm_subMode_goldPig/keys";
import subModeStandOver from "../../../bundles/Kelm_subMode_standOver/keys";
import subModeView from "../../../bundles/Kelm_subModeView/keys";
import thePass from "../../../bundles/Kelm_thePass/keys";
import timeLimitedActivity from "../../../bundles/Kelm_timeLimitedActivity/keys";
import tuLong from "../../../bundles/Kelm_tulong/keys";
import videoBox from "../../../bundles/Kelm_videoBox/keys";
import weaponSign from "../../../bundles/Kelm_weaponSign/keys";
import westSwim from "../../../bundles/Kelm_westSwim/keys";
import xiuXian from "../../../bundles/Kelm_xiuxian/keys";
import rotateSwordGask from "../../../bundles/Kelm_zyGask/keys";
import { type BundleName, bundleNames as bn } from "./bundleNames";

/**
 * Every asset that the game asks for by a key, under the bundle that holds it: prefabs, scenes, sheets, pictures. The
 * keys stand in each bundle's folder. A path that ends in the middle of a name is completed by an id or a number.
 */
export const assetsByBundle = {
  [bn.BN_Common]: common,
  [bn.BN_CommonGame]: commonGame,
  [bn.BN_Main]: main,
  [bn.BN_VRIN]: vrin,
  [bn.BN_Trial]: trial,
  [bn.BN_PourBullet]: pourBullet,
  [bn.BN_FunctionPreview]: functionPreview,
  [bn.BN_MorePlay]: morePlay,
  [bn.BN_TimeLimitedActivity]: timeLimitedActivity,
  [bn.BN_SDK]: sdk,
  [bn.BN_NewSkillOrModule]: newSkillOrModule,
  [bn.BN_OpenBox]: openBox,
  [bn.BN_TuLong]: tuLong,
  [bn.BN_SubModeThreeElimination]: subModeThreeElimination,
  [bn.BN_SubModeGoldPig]: subModeGoldPig,
  [bn.BN_SubModeStandOver]: subModeStandOver,
  [bn.BN_FoxDate]: foxDate,
  [bn.BN_Gongfa]: gongfa,
  [bn.BN_XiuXian]: xiuXian,
  [bn.BN_LangYa]: langYa,
  [bn.BN_RotateSwordGask]: rotateSwordGask,
  [bn.BN_DailyGift]: dailyGift,
  [bn.BN_Explore]: explore,
  [bn.BN_GamingBox]: gamingBox,
  [bn.BN_InfoDetail]: infoDetail,
  [bn.BN_Quests]: quests,
  [bn.BN_Setting]: setting,
  [bn.BN_ShiFang]: shiFang,
  [bn.BN_SignIn]: signIn,
  [bn.BN_VideoBox]: videoBox,
  [bn.BN_KnifeDurability]: knifeDurability,
  [bn.BN_SubModeView]: subModeView,
  [bn.BN_Skin]: skin,
  [bn.BN_BeginnerGift]: beginnerGift,
  [bn.BN_ThePass]: thePass,
  [bn.BN_WestSwim]: westSwim,
  [bn.BN_Notice]: notice,
  [bn.BN_WeaponSign]: weaponSign,
} as const satisfies Record<BundleName, Record<string, string>>;
