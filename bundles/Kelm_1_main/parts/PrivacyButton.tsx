import { Button, type NodeProps, Picture, Text } from "#engine";
import { YszcBtn_Kelm } from "../../../src/loading/YszcBtn_Kelm";

/** Opens the privacy policy. Builds that ask for no consent don't have it. */
export const PrivacyButton = ({ children, ...place }: NodeProps) => (
  <node name="btn_yszc" width={150} height={56} {...place}>
    <YszcBtn_Kelm />
    <Button />
    <Picture frame="ui/plate" type="sliced" width={150} height={48} />
    <Text text="隐私政策" fontSize={24} color={0xffe9b8} />
    {children}
  </node>
);
