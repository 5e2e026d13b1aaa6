import { Button, Picture, prefab, Text } from "#engine";
import { RedPointDesc_Kelm as Dot } from "../../../src/data/Enums_Kelm";
import { LangYaBtn_Kelm } from "../../../src/progression/specialWeapons/LangYaBtn_Kelm";
import { RedDot } from "../../Kelm_3_common/parts/RedDot";

export default prefab(
  <node name="btn_langya" width={100} height={110}>
    <LangYaBtn_Kelm />
    <Button />
    <Picture frame="ui/round" y={10} width={84} height={84} />
    <Picture frame="load/sf/item/401" y={12} width={58} height={58} />
    <Text text="神器" y={-40} fontSize={24} color={0xfff8e6} outline={5} />
    <RedDot of={Dot.Btn_Artifact} x={32} y={42} />
  </node>,
);
