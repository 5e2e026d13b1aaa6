import { prefab } from "#engine";
import { AddDesktopBtn_Kelm } from "../../../../../src/hosts/douyin/AddDesktopBtn_Kelm";
import { Aside } from "../../../parts/Aside";

export default prefab(
  <Aside name="btn_addDesktop" icon="ui/icon/shortcut" text="添加桌面">
    <AddDesktopBtn_Kelm />
  </Aside>,
);
