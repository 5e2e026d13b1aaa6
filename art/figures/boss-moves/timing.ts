import type { Move } from "../figure";

/** The same move, but it lasts so long, and what happened at one second of it now happens at another. */
export function retimed(move: Move, from: number, to: number, length: number): Move {
  const [old, now] = [from / move.length, to / length];
  const at = (share: number): number =>
    share <= old ? (share * now) / old : 1 - ((1 - share) * (1 - now)) / (1 - old);
  const { keys, looks, under, events } = move;
  return {
    ...move,
    length,
    keys: keys.map(([time, ...key]) => [at(time), ...key]),
    ...(looks && {
      looks: Object.fromEntries(
        Object.entries(looks).map(([part, all]) => [part, all.map(([time, look]) => [at(time), look] as const)]),
      ),
    }),
    ...(under && { under: { ...under, from: at(under.from), to: at(under.to) } }),
    ...(events && { events: events.map((event) => ({ ...event, at: at(event.at) })) }),
  };
}
