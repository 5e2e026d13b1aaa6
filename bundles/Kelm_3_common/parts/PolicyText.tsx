import { type Label, Layout, type NodeProps, type Ref, ScrollArea, Text } from "#engine";
import { privacyPolicy } from "../../../src/loading/privacyPolicy";

interface Props extends NodeProps {
  width: number;
  label?: Ref<Label>;
}

/** The privacy policy, to be scrolled through. */
export const PolicyText = ({ label, ref: _, ...place }: Props) => (
  <ScrollArea {...place}>
    <Layout type="column" />
    <Text
      ref={label}
      name="desc"
      width={place.width}
      text={privacyPolicy}
      overflow="wrap"
      align="left"
      fontSize={25}
      lineHeight={34}
      color={0x2a2320}
    />
  </ScrollArea>
);
