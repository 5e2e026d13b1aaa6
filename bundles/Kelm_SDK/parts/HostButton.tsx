import { Button, type Label, type NodeProps, Picture, type Ref, Text } from "#engine";

interface Props extends NodeProps {
  icon: string;
  text: string;
  label?: Ref<Label>;
}

/** A small button for what the host offers; its dot is lit while something waits there. */
export const HostButton = ({ icon, text, label, children, ...place }: Props) => (
  <node width={80} height={94} {...place}>
    <Button />
    <node name="Background">
      <Picture frame={icon} y={14} width={52} height={52} />
      <Text ref={label} text={text} y={-26} fontSize={24} color={0x4a2f22} outline={5} outlineColor={0xf7e4c0} />
      <node name="redPoint" x={26} y={36} opacity={0}>
        <Picture frame="ui/dot" />
      </node>
    </node>
    {children}
  </node>
);
