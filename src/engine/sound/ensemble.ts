import { playStroke, type Stroke, strokesOf } from "./layers";
import { endOf, type Phrase, type Recipe } from "./recipe";
import { Room } from "./room";
import { amplify, Chance, Mix, RATE } from "./signal";

/** Somebody who plays a phrase round and round. */
interface Player {
  readonly phrase: Phrase;
  readonly strokes: readonly Stroke[];
  readonly chance: Chance;
  /** Which of them comes next, and at which second its round began. */
  next: number;
  round: number;
}

/** Plays a tune on and on, one stretch after the other, and never a round like the one before. */
export class Ensemble {
  private readonly players: Player[];
  private readonly room: Room;
  private readonly gain: number;
  /** Seconds for which a note may ring. */
  private readonly longest: number;
  /** Samples that have been played, and what rings on after them. */
  private played: number;
  private rest: Float32Array[] = [];

  /** They begin so many seconds after the start of the tune. */
  constructor(
    private readonly tune: Recipe,
    from = 0,
  ) {
    this.played = Math.round(from * RATE);
    this.gain = 10 ** (tune.level / 20);
    this.room = new Room(...(tune.room ?? [0, 1]));
    this.players = tune.layers
      .filter((layer) => "notes" in layer)
      .map((phrase, i) => {
        const strokes = strokesOf(phrase);
        const next = strokes.findIndex(({ at }) => at > from - 0.001);
        return { phrase, strokes, chance: new Chance(i), next: Math.max(0, next), round: next < 0 ? this.length : 0 };
      });
    const rings = this.players.flatMap(({ phrase, strokes }) => strokes.map(({ note }) => endOf(phrase.play, note)));
    this.longest = Math.max(0, ...rings);
  }

  private get length(): number {
    return this.tune.loop ?? 0;
  }

  /** The samples of the next seconds, left and right. */
  play(seconds: number): Float32Array[] {
    const length = Math.round(seconds * RATE);
    const mix = new Mix(seconds + this.longest + 0.1, 2);
    this.rest.forEach((side, k) => {
      mix.sides[k]?.set(side);
    });
    for (const player of this.players) this.playOn(player, (this.played + length) / RATE, mix);
    this.played += length;
    this.rest = mix.sides.map((side) => side.slice(length));
    const sides = mix.sides.map((side) => side.slice(0, length));
    this.room.add(sides);
    amplify(sides, this.gain);
    return sides;
  }

  private playOn(player: Player, end: number, mix: Mix): void {
    const { phrase, strokes, chance } = player;
    for (;;) {
      const stroke = strokes[player.next];
      if (!stroke || player.round + stroke.at >= end - 0.001) return;
      playStroke(phrase, stroke, player.round - this.played / RATE, mix, chance);
      player.next++;
      if (player.next < strokes.length) continue;
      player.next = 0;
      player.round += this.length;
    }
  }
}
