import { Align, Node, ref, scene } from "#engine";
import { FunctionUnlockManager_Kelm } from "../../src/home/FunctionUnlockManager_Kelm";
import { LC_Main_Kelm } from "../../src/menu/LC_Main_Kelm";
import { MainUI_Kelm } from "../../src/menu/MainUI_Kelm";
import { PageTurner } from "../../src/menu/PageTurner";
import { GameScene } from "../Kelm_3_common/parts/GameScene";
import { Answers } from "./parts/Answers";
import { ChapterPage } from "./parts/ChapterPage";
import { Country } from "./parts/Country";
import { RolePage } from "./parts/role/RolePage";
import { TAB_BAR, TabBar } from "./parts/TabBar";
import { TopBar } from "./parts/TopBar";

const menu = ref(MainUI_Kelm);
const viewNode = ref(Node);
const turner = ref(PageTurner);
const viewBtnNode = ref(Node);
const roleTab = ref(Node);
const chapterTab = ref(Node);
const btn_startGame = ref(Node);
const btn_10 = ref(Node);

export default scene(
  <GameScene name="Kelm_main">
    <LC_Main_Kelm />
    <FunctionUnlockManager_Kelm />
    <MainUI_Kelm
      ref={menu}
      {...{ viewNode, turner, viewBtnNode }}
      guideBtnArr={[roleTab, btn_10]}
      guideBtnArr4={[chapterTab, btn_startGame]}
    />
    <Country menu={menu} />
    <node name="viewNode" ref={viewNode}>
      <Align target="safe" left={0} right={0} top={100} bottom={TAB_BAR} />
      <PageTurner ref={turner} />
      <RolePage ten={btn_10} />
      <ChapterPage start={btn_startGame} />
    </node>
    <TabBar row={viewBtnNode} role={roleTab} chapter={chapterTab} />
    <TopBar />
    <Answers keysGoTo={roleTab} />
  </GameScene>,
);
