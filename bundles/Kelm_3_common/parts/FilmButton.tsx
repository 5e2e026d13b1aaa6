import { Picture } from "#engine";
import { PushButton } from "./PushButton";

type Props = Omit<Parameters<typeof PushButton>[0], "indent">;

/** Width of the film beside words of this size. */
const FILM = { width: 46, fontSize: 50 };

/** About as long as the words will be: most of them are as wide as they are high. */
const lengthOf = (text: string): number =>
  [...text].reduce((length, character) => length + (character < "\u0250" ? 0.5 : 1), 0);

/** A button whose offer costs a video. The film stands before the words, and both in the middle. */
export const FilmButton = ({ children, fontSize = 40, ...props }: Props) => {
  const scale = Math.min(1, fontSize / FILM.fontSize);
  const film = scale * FILM.width;
  const gap = fontSize / 3;
  const words = fontSize * lengthOf(props.text);
  return (
    <PushButton {...props} fontSize={fontSize} indent={(film + gap) / 2}>
      <Picture name="film" frame="ui/film" x={-(words + gap) / 2} y={6} scale={scale} />
      {children}
    </PushButton>
  );
};
