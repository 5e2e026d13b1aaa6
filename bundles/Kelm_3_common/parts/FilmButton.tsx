import { Picture } from "#engine";
import { PushButton } from "./PushButton";

type Props = Parameters<typeof PushButton>[0];

/** A button whose offer costs a video. */
export const FilmButton = ({ children, ...props }: Props) => (
  <PushButton indent={30} {...props}>
    <Picture name="film" frame="ui/film" x={-0.3 * props.width} y={6} />
    {children}
  </PushButton>
);
