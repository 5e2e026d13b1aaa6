import { Button, type NodeProps, Picture } from "#engine";

interface Props extends NodeProps {
  /** Picture of the whole button. */
  frame?: string;
}

/** A round button as large as a thumb; it closes something unless its picture says otherwise. */
export const RoundButton = ({ frame = "ui/close", children, ...place }: Props) => (
  <node name="btn_close" width={88} height={88} {...place}>
    <Button />
    <Picture frame={frame} />
    {children}
  </node>
);
