import { Button, type NodeProps, Picture } from "#engine";
import { SettingBtn_Kelm } from "../../../src/menu/settings/SettingBtn_Kelm";

/** Opens the settings. */
export const SettingButton = ({ children, ...place }: NodeProps) => (
  <node name="btn_setting" width={80} height={80} {...place}>
    <SettingBtn_Kelm />
    <Button />
    <Picture frame="ui/round" width={64} height={64} />
    <Picture frame="ui/icon/settings" y={2} width={40} height={40} />
    {children}
  </node>
);
