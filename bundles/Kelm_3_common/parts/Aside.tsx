import { Button, type Label, type NodeProps, Picture, type Ref, Text } from "#engine";

interface Props extends NodeProps {
  icon: string;
  text: string;
  label?: Ref<Label>;
}

/** A button for what is seldom needed: small, and without colour round it. */
export const Aside = ({ icon, text, label, children, ...place }: Props) => (
  <node width={104} height={94} {...place}>
    <Button />
    <Picture frame={icon} y={14} width={52} height={52} />
    <Text ref={label} text={text} y={-26} fontSize={24} color={0x4a2f22} outline={5} outlineColor={0xf7e4c0} />
    {children}
  </node>
);
