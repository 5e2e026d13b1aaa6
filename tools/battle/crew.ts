import { type ChildProcess, fork } from "node:child_process";
import { availableParallelism } from "node:os";
import type { Outcome } from "./Chronicle";
import { fight } from "./fight";
import { prepare } from "./strengths";

export interface Battle {
  /** Chapter and stage as players count them: "1-1". */
  stage: string;
  seed: number;
  /** Of equipment, that the player has opened before. */
  boxes: number;
  isStill: boolean;
}

/** Plays many battles at the same time, each player in a process of his own. The outcomes keep the order. */
export async function play(battles: readonly Battle[]): Promise<Outcome[]> {
  const outcomes: Outcome[] = [];
  let next = 0;
  const playNext = async (player: ChildProcess): Promise<void> => {
    while (next < battles.length) {
      const i = next++;
      outcomes[i] = await request(player, battles[i] as Battle);
    }
    player.kill();
  };
  const players = Math.min(battles.length, availableParallelism());
  await Promise.all(Array.from({ length: players }, () => playNext(fork(process.argv[1] as string))));
  return outcomes;
}

function request(player: ChildProcess, battle: Battle): Promise<Outcome> {
  return new Promise((resolve, reject) => {
    const fail = (code: number | null): void =>
      reject(new Error(`A battle broke off with code ${code}: ${JSON.stringify(battle)}`));
    player.once("exit", fail);
    player.once("message", (outcome) => {
      player.off("exit", fail);
      resolve(outcome as Outcome);
    });
    player.send(battle);
  });
}

/** The other side: plays what it is sent. */
export function playOnRequest(): void {
  console.log = console.group = () => {};
  process.on("message", async ({ stage, seed, boxes, isStill }: Battle) => {
    const [chapter = 1, part = 1] = stage.split("-").map(Number);
    const place = { chapter: chapter - 1, stage: part - 1 };
    process.send?.(await fight({ ...place, seed, isStill, prepare: (player) => prepare(player, place, boxes) }));
  });
}
